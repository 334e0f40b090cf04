/*
 * Draws a circular touchable at a fixed height over its parent, around the children it is given.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { a11yButton } from '@/ui-kit/util/a11y';

type Props = {
  label: string;
  hint: string;
  /**
   * False leaves out the `filled` background, so only the children are visible over the picture.
   */
  isFilled: boolean;
  /** The distance from the right edge of the screen. */
  right: number;
  onPress: () => void;
  testID?: string;
  children: ReactNode;
};

/**
 * Width and height. Half of it, 22, is the corner radius, which turns the square into a circle.
 */
export const ROUND_BUTTON_SIZE = 44;

/** A round button over the picture at the top of a page. */
export function RoundButton({ label, hint, isFilled, right, onPress, testID, children }: Props) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      {...a11yButton({ label, hint })}
      onPress={onPress}
      style={[styles.button, { right }, isFilled && styles.filled]}
      testID={testID}
    >
      {children}
    </TouchableOpacity>
  );
}

/**
 * `top` is the same for all these buttons, so two of them side by side need different `right`
 * values.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    alignItems: 'center',
    borderRadius: ROUND_BUTTON_SIZE / 2,
    height: ROUND_BUTTON_SIZE,
    justifyContent: 'center',
    position: 'absolute',
    top: 60,
    width: ROUND_BUTTON_SIZE,
  },
  filled: { backgroundColor: colors.primary[100] },
}));
