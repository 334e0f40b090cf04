import { CompaniesService } from '@/foundation/api/CompaniesService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { ServicesService } from '@/foundation/api/ServicesService';
import { CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES, CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS } from './actions';
import { getRequiredActions } from './requiredActions';

export const createAvtalegiroConsentForMySubscriptions = (customerId: number, companyId: number, returnUrl: string) =>
  CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS.run(async () => {
    const companies = await CompaniesService.getCompanies();
    const company = companies.find(({ id }) => id === companyId);
    if (company?.settings.useDirectDebitNoWebRegistration) {
      const { url = '' } = await ServicesService.generateNorwegianDirectDebitRegistrationLink(
        companyId,
        customerId,
        returnUrl,
      );
      return { status: 'web-registration', registrationUrl: url };
    }
    const consent = await CustomersService.createNorwegianDirectDebitConsent(customerId, companyId);
    return { status: 'newly-created', consent };
  });

export const checkForRequiredActionsForMyPages = (customerId: number) =>
  CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.run(async () => {
    const [subscriptions, consents] = await Promise.all([
      CustomersService.getCustomerSubscriptions(customerId),
      CustomersService.getSwedishDirectDebitConsentsForCustomer(customerId),
    ]);
    return getRequiredActions(subscriptions, consents);
  });
