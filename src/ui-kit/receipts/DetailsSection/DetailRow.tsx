import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One detail, or two that share the row. */
export function DetailRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
