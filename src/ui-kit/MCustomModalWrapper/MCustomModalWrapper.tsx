/*
 * Wraps DialogFrame for callers that may omit everything: it then stays closed and a close request
 * does nothing.
 */
import type { ReactNode } from 'react';
import { DialogFrame } from '../DialogFrame/DialogFrame';

type Props = { isOpenModal?: boolean; onCancel?: () => void; children?: ReactNode };

export function MCustomModalWrapper({ isOpenModal = false, onCancel = () => undefined, children }: Props) {
  return (
    <DialogFrame isOpen={isOpenModal} onRequestClose={onCancel}>
      {children}
    </DialogFrame>
  );
}
