import { CustomersService } from '@/foundation/api/CustomersService';
import { CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES } from './actions';
import { getRequiredActions } from './requiredActions';

export const checkForRequiredActionsForMyPages = (customerId: number) =>
  CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.run(async () => {
    const [subscriptions, consents] = await Promise.all([
      CustomersService.getCustomerSubscriptions(customerId),
      CustomersService.getSwedishDirectDebitConsentsForCustomer(customerId),
    ]);
    return getRequiredActions(subscriptions, consents);
  });
