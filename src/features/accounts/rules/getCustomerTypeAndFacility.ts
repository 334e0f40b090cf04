import { CustomerTypes } from '@/foundation/config/enums';
import type { CustomerProfile } from '@/foundation/models/records';

/** Returns the member's customer type and home facility, which the server requires with every change of the profile. */
export const getCustomerTypeAndFacility = (
  { businessUnit, customerType }: Partial<CustomerProfile>,
  currentBusinessUnitId: number | null,
) => ({
  customerType: customerType?.id ?? CustomerTypes.REGULAR,
  businessUnit: businessUnit?.id ?? currentBusinessUnitId ?? undefined,
});
