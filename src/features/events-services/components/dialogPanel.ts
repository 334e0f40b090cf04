/** The panel style of the dialogs about booking or cancelling a service. */
export const dialogPanelStyle = { gap: 15, paddingBottom: 40, paddingHorizontal: 14, paddingTop: 40 };
