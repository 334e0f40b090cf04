/** The size of everything the app may ever cover, in points. */
export type GetScreenSize = () => { width: number; height: number };
