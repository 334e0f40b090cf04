/*
 * Checks the formatting with one table of typed texts and expected results, for the Swedish,
 * Danish and Croatian types.
 */
import { SsnType } from '@/foundation/config/enums';
import { formatPersonalId } from './formatPersonalId';

// Rows without a `type` pass undefined, which selects the Swedish default. "1990030512" stays
// whole because 90 can't be a month, so it must begin with a century. "20050305-123" has eleven
// digits, one too many for a short form, and gets its hyphen after the eighth. The twelfth digit
// completes the number, and the century goes. `why` isn't used by the test; it explains the row to
// the reader.
it.each([
  { country: 'Swedish', typed: '900305', formatted: '900305' },
  { country: 'Swedish', typed: '9003051', formatted: '900305-1' },
  { country: 'Swedish', typed: '9003051234', formatted: '900305-1234' },
  { country: 'Swedish', typed: '900305-12345', formatted: '900305-1234' },
  { country: 'Swedish', typed: 'abc', formatted: '' },
  { country: 'Swedish', typed: '900305-', formatted: '900305-', why: 'the last digit was deleted' },
  { country: 'Swedish', typed: '19900305-1234', formatted: '900305-1234' },
  { country: 'Swedish', typed: '1990030512', formatted: '1990030512', why: 'the long form is still being typed' },
  { country: 'Swedish', typed: '20050305-123', formatted: '20050305-123' },
  { country: 'Swedish', typed: '20050305-1234', formatted: '050305-1234' },
  { country: 'Danish', typed: '050390-1234', type: SsnType.DANISH_CPR, formatted: '0503901234' },
  { country: 'Danish', typed: '05039012345', type: SsnType.DANISH_CPR, formatted: '0503901234' },
  { country: 'Croatian', typed: '123 456 789 012', type: SsnType.CROATIA_OIB, formatted: '12345678901' },
])('formats the typed $country personal number "$typed" as "$formatted"', ({ typed, type, formatted }) => {
  expect(formatPersonalId(typed, type)).toBe(formatted);
});
