import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MToastMessage } from '@/ui-kit/dialogs/MToastMessage/MToastMessage';
import type { Toast } from '../../store/toasts/ToastContext';

const STAY_MS = 5000;
const SLIDE_MS = 250;

type Props = { toast: Toast; onHide: (toast: Toast) => void };

export function SlidingToast({ toast, onHide }: Props) {
  const position = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(position, { toValue: 1, duration: SLIDE_MS, useNativeDriver: true }).start();
    const timer = setTimeout(() => onHide(toast), STAY_MS);
    return () => clearTimeout(timer);
  }, [position, toast, onHide]);
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [160, 0] });
  return (
    <Animated.View style={[styles.toast, { opacity: position, transform: [{ translateY }] }]} pointerEvents="box-none">
      <MToastMessage
        type={toast.type}
        message={toast.message}
        containerStyle={toast.style}
        onClose={() => onHide(toast)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ toast: { alignItems: 'center', width: '100%' } });
