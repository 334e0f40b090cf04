/** Gives the cursor and the background of selected text the colour of the text. iPhones and browsers make the
 * background paler, so that the text stays readable. */
export const getSelectionColors = (textColor: string) => ({ selectionColor: textColor });
