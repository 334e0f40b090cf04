import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { column } from '@/ui-kit/util/readableWidth';

/** The main buttons of a page, which stay in sight while it scrolls. */
export function PageFooter({ children }: { children: ReactNode }) {
  return <View style={styles.footer}>{children}</View>;
}

const styles = StyleSheet.create({ footer: { ...column, gap: 16, paddingHorizontal: 24, paddingVertical: 16 } });
