import { CustomerTypes } from '@/foundation/config/enums';
import type { CustomerProfile } from '@/foundation/models/records';

/** Returns the ids of the member's customer type and home facility, for a request that changes the profile. A member
 * without them counts as a regular member of the current facility. */
export const getCustomerTypeAndFacility = (
  { businessUnit, customerType }: Partial<CustomerProfile>,
  currentBusinessUnitId: number | null,
) => ({
  customerType: customerType?.id ?? CustomerTypes.REGULAR,
  businessUnit: businessUnit?.id ?? currentBusinessUnitId ?? undefined,
});
