/** Does nothing on phones, where all controls support keyboards. */
export const getKeyPressProps = (_onPress?: () => void) => ({});
