/*
 * Draws a single box of a code in a fixed 3:4 shape, and compares its own position with the length
 * of the code so far to decide whether it carries the border.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';

const MIN_WIDTH = 25;
const MAX_WIDTH = 45;

type Props = { index: number; code: string; digit: string; maxWidth?: number };

/** One digit of a code. The latest digit has a border. */
export function MCodeInputBox({ index, code, digit, maxWidth = MAX_WIDTH }: Props) {
  const styles = useStyles();
  // Keeps the width between 25 and 45: a `maxWidth` of 10 gives 25, and 60 gives 45. The height
  // follows from the result, so a width of 45 gives a height of 60.
  const width = Math.min(Math.max(maxWidth, MIN_WIDTH), MAX_WIDTH);
  // With a code of three characters, the box with index 2 gets the border. An empty code gives -1,
  // which matches no box counted from 0.
  return (
    <View style={[styles.box, { height: (width * 4) / 3, width }, index === code.length - 1 && styles.last]}>
      <Text allowFontScaling={false} style={styles.digit}>
        {digit}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((colors, fonts) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.gray[300],
    borderRadius: 8,
    justifyContent: 'center',
  },
  last: { borderColor: colors.primary[400], borderWidth: 4 },
  digit: {
    color: colors.black[500],
    fontFamily: fonts.secondaryBold,
    fontSize: 18,
    letterSpacing: -0.64,
    lineHeight: 22,
  },
}));
