import { StyleSheet } from 'react-native';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { FormScrollView, type FormScrollViewProps } from './FormScrollView';

/** The scrolling content of a page, with the usual space around and between its parts. */
export function PageScrollView({ contentContainerStyle, ...props }: FormScrollViewProps) {
  return <FormScrollView {...props} contentContainerStyle={[styles.content, contentContainerStyle]} />;
}

const styles = StyleSheet.create({ content: { ...readableWidth, gap: 24, paddingHorizontal: 24, paddingVertical: 8 } });
