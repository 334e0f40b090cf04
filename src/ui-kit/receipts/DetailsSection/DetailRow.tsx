import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A row with one `Detail`, or with two next to each other. */
export function DetailRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
