/** The panel of the dialogs about a service time. */
export const dialogPanel = { gap: 15, paddingBottom: 40, paddingHorizontal: 14, paddingTop: 40 };
