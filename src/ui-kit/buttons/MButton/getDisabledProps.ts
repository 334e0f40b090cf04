import { ButtonStates } from '@/foundation/config/enums';

/** Returns the two props that disable an `MButton`: `disabled` ignores presses, and `state` greys the button out. */
export const getDisabledProps = (disabled: boolean) => ({
  disabled,
  state: disabled ? ButtonStates.disabled : ButtonStates.enabled,
});
