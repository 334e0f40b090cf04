/** A phone's own controls answer to its keyboard. */
export const pressKey = (_key: string, _onPress?: () => void) => ({});
export const pressLinkByEnter = {};
