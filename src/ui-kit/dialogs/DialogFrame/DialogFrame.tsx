import { useContext } from 'react';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { useWasOpened } from '../useWasOpened';
import { DialogLayer, type DialogLayerProps } from './DialogLayer';

type Props = Omit<DialogLayerProps, 'isVisible'> & {
  isOpen: boolean;
  /** Hides the dialog while the no-internet screen is shown. The dialog's content loses its state, so the caller has to
   * keep whatever is needed afterwards. */
  hideOnNoInternet?: boolean;
};

/** A dialog in the middle of the screen. Renders nothing until it is opened for the first time. */
export function DialogFrame({ isOpen, hideOnNoInternet = false, ...layerProps }: Props) {
  const isOffline = useContext(NoInternetContext);
  const isVisible = isOpen && !(hideOnNoInternet && isOffline);
  return useWasOpened(isVisible) ? <DialogLayer {...layerProps} isVisible={isVisible} /> : null;
}
