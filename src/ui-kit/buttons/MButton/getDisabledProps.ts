import { ButtonStates } from '@/foundation/config/enums';

/** For a button of the kit, which has its look apart from whether it hears a press. */
export const disabledWhile = (disabled: boolean) => ({
  disabled,
  state: disabled ? ButtonStates.disabled : ButtonStates.enabled,
});
