import { CustomerTypes } from '@/foundation/config/enums';
import type { CustomerProfile } from '@/foundation/models/records';

/** Who a member is to the club, which the server wants to hear with every change of the personal record. */
export const getMembership = (
  { businessUnit, customerType }: Partial<CustomerProfile>,
  currentBusinessUnitId: number | null,
) => ({
  customerType: customerType?.id ?? CustomerTypes.REGULAR,
  businessUnit: businessUnit?.id ?? currentBusinessUnitId ?? undefined,
});
