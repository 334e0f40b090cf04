import { useEffect, useLayoutEffect, useState } from 'react';
import { dialogsTakeTurns } from '@/platform/dialogTurns';
import { createSignal } from '@/platform/eventEmitter';

/** Not every phone tells of every dialog that has gone. */
const LONGEST_WAIT_MS = 1000;

const open = new Set<object>();
export const isDialogOpen = () => open.size > 0;

/** Each with the end of its wait. */
const leaving = new Map<object, ReturnType<typeof setTimeout>>();
const allHaveLeft = createSignal<void>();

const endLeaving = (dialog: object) => {
  clearTimeout(leaving.get(dialog));
  if (leaving.delete(dialog) && leaving.size === 0) allHaveLeft.send();
};
const beginLeaving = (dialog: object) => {
  leaving.set(
    dialog,
    setTimeout(() => endLeaving(dialog), LONGEST_WAIT_MS),
  );
};

/** A dialog opens when those that leave are gone. One that stays open below it is no hindrance. */
export const useTurn = (isWanted: boolean) => {
  const [dialog] = useState(() => ({}));
  const [hasTurn, setHasTurn] = useState(false);
  if (hasTurn && !isWanted) setHasTurn(false);
  // Those that leave say so before those that come ask, as layout effects run first.
  useLayoutEffect(() => (hasTurn ? () => beginLeaving(dialog) : undefined), [hasTurn, dialog]);
  useEffect(() => {
    if (!dialogsTakeTurns || !isWanted) return undefined;
    if (leaving.size === 0) setHasTurn(true);
    return allHaveLeft.listen(() => setHasTurn(true));
  }, [isWanted]);
  const isOpen = dialogsTakeTurns ? hasTurn && isWanted : isWanted;
  useEffect(() => {
    if (!isOpen) return undefined;
    open.add(dialog);
    return () => void open.delete(dialog);
  }, [isOpen, dialog]);
  return {
    isOpen,
    onDismiss: () => endLeaving(dialog),
  };
};
