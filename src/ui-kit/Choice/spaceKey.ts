/** A phone's own controls answer to its keyboard. */
export const getSpaceKey = (_onPress?: () => void) => ({});
