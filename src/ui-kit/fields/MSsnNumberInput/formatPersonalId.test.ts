import { SsnType } from '@/foundation/config/enums';
import { maskPersonalId } from './formatPersonalId';

it.each([
  { typed: '900305', masked: '900305' },
  { typed: '9003051', masked: '900305-1' },
  { typed: '9003051234', masked: '900305-1234' },
  { typed: '900305-12345', masked: '900305-1234' },
  { typed: 'abc', masked: '' },
  { typed: '900305-', masked: '900305-', why: 'the last digit was deleted' },
  { typed: '19900305-1234', masked: '900305-1234' },
  { typed: '1990030512', masked: '1990030512', why: 'the long form is still being typed' },
  { typed: '20050305-123', masked: '20050305-123' },
  { typed: '20050305-1234', masked: '050305-1234' },
  { typed: '050390-1234', type: SsnType.DANISH_CPR, masked: '0503901234' },
  { typed: '05039012345', type: SsnType.DANISH_CPR, masked: '0503901234' },
  { typed: '123 456 789 012', type: SsnType.CROATIA_OIB, masked: '12345678901' },
])('makes "$masked" of "$typed" for kind $type', ({ typed, type, masked }) => {
  expect(maskPersonalId(typed, type)).toBe(masked);
});
