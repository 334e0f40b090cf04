import { useRef } from 'react';

/** False until a dialog is opened for the first time: before that, its page need not draw any of it. */
export const useWasOpened = (isOpen: boolean) => {
  const wasOpened = useRef(isOpen);
  wasOpened.current ||= isOpen;
  return wasOpened.current;
};
