import { setOpacity } from '@/foundation/util/colors';

/** Android uses the selection colour exactly as given, so it must be transparent to keep the selected text readable. */
export const getSelectionColors = (textColor: string) => ({
  selectionColor: setOpacity(textColor, 0.3),
  cursorColor: textColor,
  selectionHandleColor: textColor,
});
