import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { readableWidth } from '@/ui-kit/util/readableWidth';

/** Holds a page's main buttons, which stay visible while the page scrolls. */
export function PageFooter({ children }: { children: ReactNode }) {
  return <View style={styles.footer}>{children}</View>;
}

const styles = StyleSheet.create({ footer: { ...readableWidth, gap: 16, paddingHorizontal: 24, paddingVertical: 16 } });
