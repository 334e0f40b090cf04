/** An iPhone simulator shares the network of the computer that it runs on. */
export const ownOrigin: string = 'http://localhost:8080';
