/** On a phone, all code comes with the app. */
export {};
