import { type ColorValue, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import icons from '@/assets/fonts/Icons.json';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

export type IconName = keyof typeof icons;
export const iconNames = Object.keys(icons) as IconName[];

type Props = { name: IconName; size: number; color?: ColorValue; style?: StyleProp<TextStyle> };

/** Renders one of the app's icons: all Feather icons, and a few from other icon sets. Each icon is a character of a
 * font, which screen readers must not read out. */
export function Icon({ name, size, color, style }: Props) {
  return (
    <Text
      {...a11yInaccessibleWithChildren()}
      allowFontScaling={false}
      selectable={false}
      style={[{ color, fontSize: size }, style, styles.glyph]}
    >
      {String.fromCodePoint(icons[name])}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'Icons', fontStyle: 'normal', fontWeight: 'normal' } });
