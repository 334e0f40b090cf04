import { StyleSheet } from 'react-native';
import { column } from '@/ui-kit/util/readableWidth';
import { FormScrollView, type FormScrollViewProps } from './FormScrollView';

/** What a page holds when it is no list: fields and texts below each other, with room between them. */
export function PageForm({ contentContainerStyle, ...props }: FormScrollViewProps) {
  return <FormScrollView {...props} contentContainerStyle={[styles.content, contentContainerStyle]} />;
}

const styles = StyleSheet.create({ content: { ...column, gap: 24, paddingHorizontal: 24, paddingVertical: 8 } });
