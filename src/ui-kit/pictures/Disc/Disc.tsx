import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { size: number; color?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A filled circle with its content in the middle; what is larger is cut off. */
export function Disc({ size, color, style, children }: Props) {
  // As a list of styles, a browser would put this plain one last.
  const look = { backgroundColor: color, borderRadius: size / 2, height: size, width: size };
  return <View style={StyleSheet.flatten([styles.disc, look, style])}>{children}</View>;
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
