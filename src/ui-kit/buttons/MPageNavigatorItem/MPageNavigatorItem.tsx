/*
 * Draws a pressable row with an optional icon, a title and a chevron at the right edge. The
 * parent's `onPress` does the navigation.
 */
import { TouchableOpacity } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

/**
 * Each row draws its own bottom border, so in a stack only the first row needs `hasTopBorder`; on
 * the others the line would be doubled.
 */
type Props = { leftIcon?: IconName; title: string; hasTopBorder?: boolean; onPress: () => void };

/** A row that opens another page. */
export function MPageNavigatorItem({ leftIcon, title, hasTopBorder = false, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const styles = useStyles();
  // The row carries the label for screen readers, so its title is marked as not accessible to keep
  // it from being a second element.
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title, hint: t('accessibility:navigateSectionHint', { title }) })}
      onPress={onPress}
      style={[styles.row, hasTopBorder && styles.topBorder]}
      testID={getTestID(`page_navigator_${title}`)}
    >
      {leftIcon ? <Icon name={leftIcon} size={30} color={primary[200]} /> : null}
      <LightText accessible={false} type="primarySmBoldUpper" style={styles.title} title={title} />
      <Icon name="chevron-right" size={25} color={gray[100]} />
    </TouchableOpacity>
  );
}

/**
 * `title` takes up the free width, which pushes the chevron to the right. `topBorder` sets only a
 * width, as its colour comes from `row`.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.gray[200],
    flexDirection: 'row',
    minHeight: 60,
    paddingHorizontal: 16,
  },
  topBorder: { borderTopWidth: 1 },
  title: { flex: 1, marginLeft: 16 },
}));
