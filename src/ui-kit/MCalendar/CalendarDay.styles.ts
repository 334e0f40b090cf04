/*
 * Styles one calendar day: a cell, a band behind it for a chosen range, and a round day on top.
 * CalendarDay looks the band's shape up by its mark, so the capitalised keys must match the
 * DayMark values.
 */
import { makeStyles } from '@/foundation/store/theme';

/**
 * Shared by band and circle so that their edges meet; half of it, 20, is the circle's radius.
 */
const DAY_SIZE = 40;

export const useStyles = makeStyles((colors) => ({
  cell: { alignItems: 'center', flex: 1, height: 44, justifyContent: 'center' },
  band: { backgroundColor: colors.primary[600], height: DAY_SIZE, position: 'absolute' },
  ALONE: { display: 'none' },
  START: { left: '50%', right: 0 },
  BETWEEN: { left: 0, right: 0 },
  END: { left: 0, right: '50%' },
  day: { borderRadius: DAY_SIZE / 2, height: DAY_SIZE, justifyContent: 'center', width: DAY_SIZE },
  today: { borderColor: colors.primary[100], borderWidth: 1 },
  end: { backgroundColor: colors.primary[100] },
  text: { color: colors.black[100], textAlign: 'center' },
  endText: { color: colors.gray[100] },
  disabledText: { color: colors.black[400] },
}));
