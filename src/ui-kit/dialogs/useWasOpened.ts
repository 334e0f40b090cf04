import { useRef } from 'react';

/** Returns false until `isOpen` has been true for the first time. Until then, a dialog doesn't have to be rendered. */
export const useWasOpened = (isOpen: boolean) => {
  const wasOpened = useRef(isOpen);
  wasOpened.current ||= isOpen;
  return wasOpened.current;
};
