/*
 * Draws a heading row with an optional icon, and below it an optional second line. For screen
 * readers, the whole block is one header whose label joins both texts.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { MText } from '../MText/MText';
import type { MTextType } from '../MText/textTypes';

type Props = {
  primaryLabel: string;
  primaryLabelType?: MTextType;
  secondaryLabel?: string;
  secondaryLabelType?: MTextType;
  primaryColor?: string;
  secondaryColor?: string;
  icon?: IconName;
  iconSize?: number;
  /**
   * Applied after the component's own title style, so it can replace the margins set there.
   */
  primaryTextStyle?: StyleProp<TextStyle>;
  /**
   * Falls back to `primaryLabel`, so without this prop the test id changes with the text of the
   * heading.
   */
  testID?: string;
};

/** A heading with an icon and an optional second line, for example at the top of a filter page. */
export function MLabelBlockWIcon({
  primaryLabel,
  primaryLabelType = 'primaryMdBoldUpper',
  secondaryLabel,
  secondaryLabelType = 'secondaryBaseRegular',
  primaryColor,
  secondaryColor,
  icon,
  iconSize = 24,
  primaryTextStyle,
  testID = primaryLabel,
}: Props) {
  // `filter(Boolean)` drops a missing second label. "Filters" alone is then read as "Filters",
  // without a trailing space.
  return (
    <View {...a11yHeader({ label: [primaryLabel, secondaryLabel].filter(Boolean).join(' ') })} testID={testID}>
      <View style={styles.row}>
        {icon ? <Icon name={icon} size={iconSize} color="white" /> : null}
        <MText
          type={primaryLabelType}
          color={primaryColor}
          numberOfLines={2}
          style={[styles.title, primaryTextStyle]}
          title={primaryLabel}
        />
      </View>
      {secondaryLabel ? (
        <MText type={secondaryLabelType} color={secondaryColor} numberOfLines={2} title={secondaryLabel} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  title: { flexShrink: 1, marginBottom: 10, marginTop: -3 },
});
