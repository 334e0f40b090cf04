/** Removes the browser's focus outline from an element that shows its focus in another way, such as a field with a
 * caret. `outlineStyle` is necessary, because browsers ignore the width of their default outline. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;
