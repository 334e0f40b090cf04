/*
 * Gives both tabs the same width limit, spacing and side padding.
 */
import { StyleSheet } from 'react-native';
import { readableWidth } from '@/ui-kit/util/readableWidth';

export const tabStyles = StyleSheet.create({ tab: { ...readableWidth, flex: 1, gap: 12, paddingHorizontal: 16 } });
