/** The dialog that leaves would take the focus with it. */
export const dialogsTakeTurns: boolean = true;
