/** Does nothing on phones, where the app contains all its code. */
export {};
