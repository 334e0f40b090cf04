import { createContext, useCallback, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { announce } from '@/platform/announce';
import { useAppDispatch } from '../hooks';
import type { AppThunk } from '../types';
import { hideCurrentToast, pushToastMessage } from './actions';

export type ToastType = 'error' | 'success' | 'warning' | 'information';
export type Toast = { message: string; type: ToastType; style?: StyleProp<ViewStyle>; onClose: () => void };
type PresentToast = (toast: Toast) => void;

/** Where toasts are drawn; start-up provides it. */
export const ToastContext = createContext<PresentToast>(() => {});

const showOnce =
  (present: PresentToast, message: string, type: ToastType, style?: StyleProp<ViewStyle>): AppThunk =>
  (dispatch, getState) => {
    if (getState().toasts.toastMessages.includes(message)) return;
    dispatch(pushToastMessage(message));
    present({ message, type, style, onClose: () => dispatch(hideCurrentToast(message)) });
    announce(message);
  };

/** Gives `showToast`: one toast per text at a time. `style` may lift it over a bar at the bottom. */
export const useShowToast = () => {
  const dispatch = useAppDispatch();
  const present = useContext(ToastContext);
  return useCallback(
    (message: string, type: ToastType, style?: StyleProp<ViewStyle>) =>
      dispatch(showOnce(present, message, type, style)),
    [dispatch, present],
  );
};
