import type { BusinessUnit, CustomerSubscription } from '@/foundation/models/records';
import type { ReturnUrlParameters } from './returnUrl';

/** Returns the id of the company that collects a subscription's fee, which is the company that runs the subscription's
 * facility. */
export const getCollectingCompanyId = (
  subscription: Pick<CustomerSubscription, 'businessUnit'>,
  facilities: Pick<BusinessUnit, 'id' | 'company'>[] | null | undefined,
) => facilities?.find(({ id }) => id === subscription.businessUnit?.id)?.company?.id;

/** Reads the result of a registration from the query parameters that the registration page adds when it sends the
 * member back to the app. Without an `error`, the registration was successful. */
export const getRegistrationResult = (parameters?: ReturnUrlParameters) => (parameters?.error ? 'failure' : 'success');
