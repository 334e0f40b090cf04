/** True in browsers, where a closing dialog would take the focus away from the next one. */
export const dialogsTakeTurns: boolean = true;
