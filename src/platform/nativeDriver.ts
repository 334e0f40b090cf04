/** Whether animations can use `useNativeDriver`, which runs them outside the JavaScript thread. */
export const hasNativeDriver: boolean = true;
