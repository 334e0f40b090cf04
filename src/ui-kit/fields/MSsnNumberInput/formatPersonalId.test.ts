import { SsnType } from '@/foundation/config/enums';
import { formatPersonalId } from './formatPersonalId';

it.each([
  { typed: '900305', formatted: '900305' },
  { typed: '9003051', formatted: '900305-1' },
  { typed: '9003051234', formatted: '900305-1234' },
  { typed: '900305-12345', formatted: '900305-1234' },
  { typed: 'abc', formatted: '' },
  { typed: '900305-', formatted: '900305-', why: 'the last digit was deleted' },
  { typed: '19900305-1234', formatted: '900305-1234' },
  { typed: '1990030512', formatted: '1990030512', why: 'the long form is still being typed' },
  { typed: '20050305-123', formatted: '20050305-123' },
  { typed: '20050305-1234', formatted: '050305-1234' },
  { typed: '050390-1234', type: SsnType.DANISH_CPR, formatted: '0503901234' },
  { typed: '05039012345', type: SsnType.DANISH_CPR, formatted: '0503901234' },
  { typed: '123 456 789 012', type: SsnType.CROATIA_OIB, formatted: '12345678901' },
])('formats the personal id "$typed" of type $type as "$formatted"', ({ typed, type, formatted }) => {
  expect(formatPersonalId(typed, type)).toBe(formatted);
});
