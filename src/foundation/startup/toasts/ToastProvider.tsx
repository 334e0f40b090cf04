import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Toast, ToastContext } from '../../store/toasts/ToastContext';
import { SlidingToast } from './SlidingToast';

/** Shows toasts at the bottom of the screen, with the newest below the others. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<Toast[]>([]);
  /** Adds a toast, and removes a visible one with the same text. `useShowToast` usually prevents such a repetition, but
   * switching clubs clears that hook's list of visible toasts. */
  const addToast = useCallback(
    (toast: Toast) =>
      setToasts((currentToasts) => [...currentToasts.filter(({ message }) => message !== toast.message), toast]),
    [],
  );
  const removeToast = useCallback((removedToast: Toast) => {
    setToasts((currentToasts) => currentToasts.filter((toast) => toast !== removedToast));
    removedToast.onClose();
  }, []);
  return (
    <ToastContext value={addToast}>
      {children}
      <View style={styles.host} pointerEvents="box-none">
        {toasts.map((toast) => (
          <SlidingToast key={toast.message} toast={toast} onHide={removeToast} />
        ))}
      </View>
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  host: { alignItems: 'center', bottom: 0, left: 0, position: 'absolute', right: 0 },
});
