/** Adds no props on phones. Only the variant for browsers handles keys. */
export const getKeyPressProps = (_onPress?: () => void) => ({});
