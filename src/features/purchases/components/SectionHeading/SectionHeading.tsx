/*
 * Draws a row with an optional icon and a title. The same title goes to `a11yHeader`, along with a
 * translated hint that contains it, so the announced heading and the visible one cannot differ.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';

type Props = { title: string; icon?: IconName };

/** The heading of a list of subscriptions or value cards. */
export function SectionHeading({ title, icon }: Props) {
  // The hint key names its own namespace, `accessibility`, so `useTranslation` needs no argument.
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <View style={styles.row}>
      {icon && <Icon name={icon} size={20} color={gray[100]} />}
      <LightText
        {...a11yHeader({ label: title, hint: t('accessibility:sectionHeaderHint', { title }) })}
        type="primarySmBoldUpper"
        title={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: 10 } });
