import { setOpacity } from '@/foundation/util/colors';

/** Android draws the mark behind selected text as it comes: in the colour of the text, it would hide the text. */
export const getSelectionColors = (textColor: string) => ({
  selectionColor: setOpacity(textColor, 0.3),
  cursorColor: textColor,
  selectionHandleColor: textColor,
});
