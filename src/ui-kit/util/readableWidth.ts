/** Keeps the lines of a page short on wide screens. */
export const readableWidth = { alignSelf: 'center', maxWidth: 560, width: '100%' } as const;
