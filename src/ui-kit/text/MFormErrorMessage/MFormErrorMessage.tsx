import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';

type Props = { isDisplay?: boolean; message?: string; containerStyle?: StyleProp<ViewStyle> };

/** The error message of a whole form. Without a `message`, it shows a general one. While `isDisplay` is false, only an
 * empty container is left. The misspelled test id must stay as it is, like all test ids. */
export function MFormErrorMessage({ isDisplay = false, message: customMessage, containerStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!isDisplay) return <View style={styles.container} />;
  const message = customMessage ?? t('errors:SOMETHING_WENT_WRONG');
  return (
    <View style={[styles.container, containerStyle]} testID="Error massage">
      <View style={styles.box}>
        <LightText type="secondarySmRegular" testID="Error message text" textAlign="center" title={message} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  container: { paddingHorizontal: 15 },
  box: { backgroundColor: colors.accent[300], borderRadius: 2, padding: 10 },
}));
