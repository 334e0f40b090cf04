/** The demo club on this computer, as an Android emulator reaches it. */
export const defaultServerUrl: string = 'http://10.0.2.2:8080';
