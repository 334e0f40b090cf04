import { useContext } from 'react';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { useWasOpened } from '../useWasOpened';
import { DialogLayer, type DialogLayerProps } from './DialogLayer';

type Props = Omit<DialogLayerProps, 'isVisible'> & {
  isOpen: boolean;
  /** Leave the screen to the no-internet screen. What the dialog must know afterwards, its owner keeps. */
  hideOnNoInternet?: boolean;
};

/** The frame of every dialog. */
export function DialogFrame({ isOpen, hideOnNoInternet = false, ...layer }: Props) {
  const isOffline = useContext(NoInternetContext);
  const isVisible = isOpen && !(hideOnNoInternet && isOffline);
  return useWasOpened(isVisible) ? <DialogLayer {...layer} isVisible={isVisible} /> : null;
}
