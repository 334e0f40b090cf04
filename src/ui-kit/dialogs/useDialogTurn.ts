import { useEffect, useLayoutEffect, useState } from 'react';
import { dialogsTakeTurns } from '@/platform/dialogTurns';
import { createEventEmitter } from '@/platform/eventEmitter';

/** How long a closing dialog can keep others from opening if its `onDismiss` is never called. */
const MAX_CLOSING_MS = 1000;

const openDialogs = new Set<object>();
export const isDialogOpen = () => openDialogs.size > 0;

/** Makes `isDialogOpen` return true while `isOpen` is true. */
const useCountOpenDialog = (dialog: object, isOpen: boolean) => {
  useEffect(() => {
    if (!isOpen) return undefined;
    openDialogs.add(dialog);
    return () => void openDialogs.delete(dialog);
  }, [isOpen, dialog]);
};

/** The dialogs that are still closing, each with a timer that removes it after `MAX_CLOSING_MS` at the latest. */
const closingDialogs = new Map<object, ReturnType<typeof setTimeout>>();
const allClosed = createEventEmitter<void>();

const finishClosing = (dialog: object) => {
  clearTimeout(closingDialogs.get(dialog));
  if (closingDialogs.delete(dialog) && closingDialogs.size === 0) allClosed.emit();
};
const startClosing = (dialog: object) => {
  closingDialogs.set(
    dialog,
    setTimeout(() => finishClosing(dialog), MAX_CLOSING_MS),
  );
};

/** Keeps a dialog from opening while another dialog is still closing, because iPhones would never show it, and browsers
 * would take the focus away from it. On Android, dialogs never wait.
 *
 * Pass `onDismiss` to the dialog's `Modal`. It lets the next dialog open. */
export const useDialogTurn = (shouldOpen: boolean) => {
  const [dialog] = useState(() => ({})); // only identifies the dialog
  const [hasTurn, setHasTurn] = useState(false);
  if (hasTurn && !shouldOpen) setHasTurn(false);

  // Opens the dialog now or, if others are still closing, as soon as all of them have closed.
  useEffect(() => {
    if (!dialogsTakeTurns || !shouldOpen) return undefined;
    if (closingDialogs.size > 0) return allClosed.subscribe(() => setHasTurn(true));
    setHasTurn(true);
    return undefined;
  }, [shouldOpen]);

  // Makes other dialogs wait when this one closes. This is a layout effect, because it must run before the next dialog
  // checks `closingDialogs` in the effect above.
  useLayoutEffect(() => {
    if (!hasTurn) return undefined;
    return () => startClosing(dialog);
  }, [hasTurn, dialog]);

  const isOpen = shouldOpen && (hasTurn || !dialogsTakeTurns);
  useCountOpenDialog(dialog, isOpen);
  return {
    isOpen,
    onDismiss: () => finishClosing(dialog),
  };
};
