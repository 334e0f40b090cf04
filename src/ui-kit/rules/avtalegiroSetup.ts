import type { BusinessUnit, CustomerSubscription } from '@/foundation/models/records';
import type { ReturnUrlParameters } from './returnUrl';

/** The company that collects a subscription's fee is that of its facility. */
export const getCollectingCompanyId = (
  subscription: Pick<CustomerSubscription, 'businessUnit'>,
  facilities: Pick<BusinessUnit, 'id' | 'company'>[] | null | undefined,
) => facilities?.find(({ id }) => id === subscription.businessUnit?.id)?.company?.id;

/** A page that returns without a word has done its work. */
export const getRegistrationResult = (parameters?: ReturnUrlParameters) => (parameters?.error ? 'failure' : 'success');
