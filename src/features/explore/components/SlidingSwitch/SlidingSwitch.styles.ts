/*
 * Sizes and themed styles of the sliding switch, including the distance its thumb can travel.
 */
import { makeStyles } from '@/foundation/store/theme';

const WIDTH = 250;
const HEIGHT = 60;
const MARGIN = 5;
const THUMB_SIZE = HEIGHT - 2 * MARGIN;

/**
 * 250 - 60 = 190. The thumb is 50 wide and moves from 5 to 195, so its right edge stops at 245,
 * with the same margin of 5.
 */
export const THUMB_TRAVEL = WIDTH - HEIGHT;

export const useStyles = makeStyles((colors) => ({
  track: {
    backgroundColor: colors.primary[100],
    borderRadius: HEIGHT / 2,
    height: HEIGHT,
    justifyContent: 'center',
    paddingLeft: HEIGHT,
    paddingRight: HEIGHT / 2,
    width: WIDTH,
  },
  disabledTrack: { backgroundColor: colors.black[400] },
  title: { color: colors.gray[100], textAlign: 'center' },
  thumb: {
    alignItems: 'center',
    backgroundColor: colors.gray[100],
    borderRadius: THUMB_SIZE / 2,
    height: THUMB_SIZE,
    justifyContent: 'center',
    left: MARGIN,
    position: 'absolute',
    top: MARGIN,
    width: THUMB_SIZE,
  },
}));
