/*
 * Puts any children into a DialogFrame that stays closed unless isOpenModal is set, and hands its
 * close requests to onCancel.
 */
import type { ReactNode } from 'react';
import { DialogFrame } from '../DialogFrame/DialogFrame';

type Props = { isOpenModal?: boolean; onCancel?: () => void; accessibilityLabel: string; children?: ReactNode };

export function MCustomModalWrapper({ isOpenModal = false, onCancel, accessibilityLabel, children }: Props) {
  return (
    <DialogFrame accessibilityLabel={accessibilityLabel} isOpen={isOpenModal} onRequestClose={onCancel}>
      {children}
    </DialogFrame>
  );
}
