import { createContext, useCallback, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { announce } from '@/platform/announce';
import { useAppDispatch } from '../hooks';
import type { AppThunk } from '../types';
import { hideCurrentToast, pushToastMessage } from './actions';

export type ToastType = 'error' | 'success' | 'warning' | 'information';
export type Toast = { message: string; type: ToastType; style?: StyleProp<ViewStyle>; onClose: () => void };
type AddToast = (toast: Toast) => void;

/** The function that adds a toast to the screen. `ToastProvider` provides it. */
export const ToastContext = createContext<AddToast>(() => {});

const showToastOnce =
  (addToast: AddToast, message: string, type: ToastType, style?: StyleProp<ViewStyle>): AppThunk =>
  (dispatch, getState) => {
    if (getState().toasts.toastMessages.includes(message)) return;
    dispatch(pushToastMessage(message));
    addToast({ message, type, style, onClose: () => dispatch(hideCurrentToast(message)) });
    announce(message);
  };

/** Returns `showToast`, which does nothing while a toast with the same text is visible. `style` can move the toast
 * above a bar at the bottom of the screen. */
export const useShowToast = () => {
  const dispatch = useAppDispatch();
  const addToast = useContext(ToastContext);
  return useCallback(
    (message: string, type: ToastType, style?: StyleProp<ViewStyle>) =>
      dispatch(showToastOnce(addToast, message, type, style)),
    [dispatch, addToast],
  );
};
