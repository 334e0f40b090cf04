import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { size: number; color?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A filled circle with centred content. Content that doesn't fit is cut off. */
export function Disc({ size, color, style, children }: Props) {
  const circle = { backgroundColor: color, borderRadius: size / 2, height: size, width: size };
  // `flatten` lets `style` override `circle`. In a browser, an inline style such as `circle` would otherwise take
  // precedence over a style sheet.
  return <View style={StyleSheet.flatten([styles.disc, circle, style])}>{children}</View>;
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
