/*
 * Slides a toast in and reports it to `onHide` after five seconds, or earlier if the user closes
 * it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { MToastMessage } from '@/ui-kit/dialogs/MToastMessage/MToastMessage';
import type { Toast } from '../../store/toasts/ToastContext';
import { SlideIn } from './SlideIn';

const VISIBLE_MS = 5000;

type Props = { toast: Toast; onHide: (toast: Toast) => void };

export function SlidingToast({ toast, onHide }: Props) {
  // A repeated text arrives as a new `toast` under the same key, which restarts the five seconds.
  // `onHide` must keep its identity, or each render would restart them, too.
  useEffect(() => {
    const timer = setTimeout(() => onHide(toast), VISIBLE_MS);
    return () => clearTimeout(timer);
  }, [toast, onHide]);
  return (
    <SlideIn style={styles.toast} pointerEvents="box-none">
      <MToastMessage
        type={toast.type}
        message={toast.message}
        containerStyle={toast.style}
        onClose={() => onHide(toast)}
      />
    </SlideIn>
  );
}

const styles = StyleSheet.create({ toast: { alignItems: 'center', width: '100%' } });
