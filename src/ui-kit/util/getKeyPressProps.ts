/** A phone's own controls answer to its keyboard. */
export const pressKey = (_onPress?: () => void) => ({});
