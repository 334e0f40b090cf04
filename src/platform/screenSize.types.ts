/** Returns the size of the largest area that the app can cover, in points. */
export type GetScreenSize = () => { width: number; height: number };
