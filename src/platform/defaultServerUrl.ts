/** The demo club on this computer. An iPhone simulator can use `localhost`, because it shares the computer's
 * network. */
export const defaultServerUrl: string = 'http://localhost:8080';
