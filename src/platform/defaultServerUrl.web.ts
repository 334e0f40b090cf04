/** The server that the web page comes from. */
export const defaultServerUrl: string = location.origin;
