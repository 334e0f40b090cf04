import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  section: { gap: 16, marginTop: 40 },
  /** Reaches beyond the line without taking more room. */
  toggle: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    marginHorizontal: -5,
    marginVertical: -12,
    paddingHorizontal: 5,
    paddingVertical: 12,
  },
}));
