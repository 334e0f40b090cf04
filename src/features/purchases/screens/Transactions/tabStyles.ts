import { StyleSheet } from 'react-native';
import { column } from '@/ui-kit/util/readableWidth';

export const tabStyles = StyleSheet.create({ tab: { ...column, flex: 1, gap: 12, paddingHorizontal: 16 } });
