import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Toast, ToastContext } from '../../store/toasts/ToastContext';
import { SlidingToast } from './SlidingToast';

/** Draws the toasts at the bottom of the screen, the newest lowest. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<Toast[]>([]);
  /** A change of installation lets a text come again while it still shows: it then stays as long as a new one. */
  const present = useCallback(
    (toast: Toast) => setToasts((shown) => [...shown.filter(({ message }) => message !== toast.message), toast]),
    [],
  );
  const hide = useCallback((hidden: Toast) => {
    setToasts((shown) => shown.filter((toast) => toast !== hidden));
    hidden.onClose();
  }, []);
  return (
    <ToastContext value={present}>
      {children}
      <View style={styles.host} pointerEvents="box-none">
        {toasts.map((toast) => (
          <SlidingToast key={toast.message} toast={toast} onHide={hide} />
        ))}
      </View>
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  host: { alignItems: 'center', bottom: 0, left: 0, position: 'absolute', right: 0 },
});
