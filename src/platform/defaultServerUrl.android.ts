/** How an Android emulator calls the computer that it runs on. */
export const ownOrigin: string = 'http://10.0.2.2:8080';
