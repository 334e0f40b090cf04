/** Gives the cursor and the selection highlight the colour of the text. iPhones make the highlight paler, so that the
 * text stays readable. Browsers ignore this and use their own colours. */
export const getSelectionColors = (textColor: string) => ({ selectionColor: textColor });
