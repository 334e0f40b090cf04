/*
 * Picks the fill of a tick box from its state and the theme.
 */
import type { ThemeColors } from '@/foundation/config/theme';

type State = { isTicked: boolean; disabled: boolean; isPasswordRule: boolean };

export const getTickBoxFill = (
  { isTicked, disabled, isPasswordRule }: State,
  { accent, black, gray, primary }: ThemeColors,
) => {
  // Has to come before the check for `disabled`, so that a fulfilled rule keeps its colour in a
  // disabled checkbox.
  if (isPasswordRule) return isTicked ? accent[100] : black[200];
  if (disabled) return black[200];
  return isTicked ? primary[100] : gray[100];
};
