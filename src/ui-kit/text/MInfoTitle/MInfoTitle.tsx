/*
 * Draws a heading row: a coloured disc with an icon, and a title beside it. `BadgeIcon` decides
 * whether the icon comes from the icon font or from one of two SVG components. For screen readers,
 * the row as a whole is one header with the title as its label, so the inner text isn't accessible
 * by itself.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { NoBookingIcon } from './NoBookingIcon';
import { SandGlassIcon } from './SandGlassIcon';

/** The icons of the icon font, and two icons that the font lacks. */
type BadgeIconName = IconName | 'no-booking' | 'sand-glass';
type Props = { iconName: BadgeIconName; title: string };

/** The heading of a block of information about the club, with a round icon. */
export function MInfoTitle({ iconName, title }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  return (
    <View
      {...a11yHeader({ label: title, hint: t('accessibility:infoTitleHint', { title }) })}
      style={styles.row}
      testID={title}
    >
      <Disc size={50} color={primary[200]}>
        <BadgeIcon name={iconName} />
      </Disc>
      <LightText accessible={false} type="primaryMdBoldUpper" numberOfLines={2} style={styles.title} title={title} />
    </View>
  );
}

/**
 * The two names that the font lacks are handled first, which also narrows `name` to the `IconName`
 * that `Icon` accepts.
 */
function BadgeIcon({ name }: { name: BadgeIconName }) {
  const { gray } = useThemeColors();
  if (name === 'no-booking') return <NoBookingIcon />;
  if (name === 'sand-glass') return <SandGlassIcon />;
  return <Icon name={name} size={25} color={gray[100]} />;
}

/**
 * `flexShrink` lets a long title wrap beside the disc instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 15, marginRight: 50 },
  title: { flexShrink: 1 },
});
