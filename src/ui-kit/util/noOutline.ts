/** For what shows its focus by itself, such as a field by its frame or caret. With no style of its own, the browser would
 * draw its frame whatever the width. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;
