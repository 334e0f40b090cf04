/**
 * Spacing for a dialog's panel, with much more room above and below than at the sides.
 */
export const dialogPanelStyle = { gap: 15, paddingBottom: 40, paddingHorizontal: 14, paddingTop: 40 };
