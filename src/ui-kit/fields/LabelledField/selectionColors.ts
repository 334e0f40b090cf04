/** The system makes the mark behind selected text paler than the caret. */
export const getSelectionColors = (textColor: string) => ({ selectionColor: textColor });
