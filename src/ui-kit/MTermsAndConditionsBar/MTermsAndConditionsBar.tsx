/*
 * Shows a tick box beside the terms it accepts, with a way to open the full text. The parent owns
 * the ticked state: a press only reports the opposite of `checked`, and the box changes once the
 * parent passes the new value back. With a `touchableTitle`, the link is the tail of the sentence;
 * without one, a separate link follows a title of one line.
 */
import { Text, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '../MText/MText';
import { ReadMoreLink } from '../ReadMoreLink/ReadMoreLink';
import { LoneTickBox } from '../TickBox/LoneTickBox';
import { getTestID } from '../util/a11y';
import { pressKey } from '../util/pressKey';
import { useStyles } from './MTermsAndConditionsBar.styles';

type Props = {
  title: string;
  checked?: boolean;
  setChecked?: (isTicked: boolean) => void;
  onPressReadMore?: () => void;
  /** Ends the title as a link, in place of the one beside it. */
  touchableTitle?: string;
};

export function MTermsAndConditionsBar({ title, checked = false, setChecked, onPressReadMore, touchableTitle }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  const styles = useStyles();
  // Both layouts share this wrapper. It tolerates an absent handler and keeps the press event from
  // reaching the parent.
  const readMore = () => onPressReadMore?.();
  return (
    <View style={styles.bar}>
      <LoneTickBox
        isTicked={checked}
        onPress={() => setChecked?.(!checked)}
        accessibilityLabel={[title, touchableTitle].filter(Boolean).join(' ')}
        testID={getTestID('read_and_accept_terms_checkbox')}
      />
      {touchableTitle ? (
        <Text allowFontScaling={false} style={styles.paragraph}>
          {title}{' '}
          <Text
            allowFontScaling={false}
            accessibilityRole="link"
            {...pressKey('Enter', readMore)}
            style={styles.phrase}
            onPress={readMore}
          >
            {touchableTitle}
          </Text>
        </Text>
      ) : (
        <>
          <MText
            type="secondarySmRegular"
            color={colors.gray[100]}
            numberOfLines={1}
            style={styles.title}
            title={title}
            testID={getTestID('read_and_accept_terms')}
          />
          <ReadMoreLink
            title={t('subscription:readMore')}
            subject={title}
            onPress={readMore}
            style={styles.link}
            testID={getTestID('read_more_link')}
          />
        </>
      )}
    </View>
  );
}
