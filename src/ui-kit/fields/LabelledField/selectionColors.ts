/** Gives the cursor and selected text the colour of the text. Except on Android, the system itself makes the background
 * of selected text paler, so that the text stays readable. */
export const getSelectionColors = (textColor: string) => ({ selectionColor: textColor });
