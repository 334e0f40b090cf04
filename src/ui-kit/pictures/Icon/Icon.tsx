import { type ColorValue, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import icons from '@/assets/fonts/Icons.json';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

export type IconName = keyof typeof icons;
export const iconNames = Object.keys(icons) as IconName[];

type Props = { name: IconName; size: number; color?: ColorValue; style?: StyleProp<TextStyle> };

/** The icons of the app: Feather's, and some filled ones beside them. They are letters of a font that nobody can
 * pronounce. */
export function Icon({ name, size, color, style }: Props) {
  return (
    <Text
      {...a11yInaccessibleWithChildren()}
      allowFontScaling={false}
      selectable={false}
      style={[{ color, fontSize: size }, style, styles.letter]}
    >
      {String.fromCodePoint(icons[name])}
    </Text>
  );
}

const styles = StyleSheet.create({ letter: { fontFamily: 'Icons', fontStyle: 'normal', fontWeight: 'normal' } });
