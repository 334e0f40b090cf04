import type { GetHintProps } from './hintProps.types';

/** Phones need no extra props, because they support `accessibilityHint`. */
export const getHintProps: GetHintProps = () => ({});
