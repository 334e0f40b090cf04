import { clearValidation, setPersonalDataFilledValues } from '@/features/accounts/store/subscription/actions';
import {
  checkForExistingPBSConsents,
  validateCustomer,
  validateExistingCustomer,
} from '@/features/accounts/store/subscription/operations';
import { resetCreatedOrder } from '@/features/commerce/store/orders/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import {
  createRegistrationData,
  getMassSendingPermissions,
  type Identity,
  isSamePerson,
  type Person,
  toFilledValues,
} from '../../rules/registration';
import { getNextStep, isPaidByPbs, type StepProps } from '../../rules/steps';
import { logInIfAccountExists } from '../../store/joining/operations';
import { useCustomerType } from '../../useCustomerType';
import { useShowError } from './useShowError';
import type { SubmitTerms } from './useTermsAndConsentForm';

type Options = StepProps & {
  identity: Identity;
  person: Person;
  setAlreadyHavePbsConsent?: (hasConsent: boolean) => void;
};

/** Returns a function that lets the server validate the personal data and then opens the next step. */
export function useSubmitPersonalData({
  identity,
  person,
  activeTabIndex,
  setActiveTabIndex,
  setAlreadyHavePbsConsent,
}: Options): SubmitTerms {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showError = useShowError();
  /** Always shows a toast, because the page closes before a field could show the error. */
  const showWarning = useShowError([]);
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const customerType = useCustomerType();
  const previousPersonalData = useAppSelector((state) => state.subscription.personalData);
  const loggedInId = useAppSelector((state) => state.auth.customerId);

  const checkForPbsConsent = async (customerId: number | null) => {
    let hasConsent = false;
    if (customerId && facility?.company?.id && isPaidByPbs(subscription)) {
      await dispatch(
        checkForExistingPBSConsents(customerId, facility.company.id, (result) => {
          hasConsent = result;
        }),
      );
    }
    return hasConsent;
  };

  return async ({ terms, consents }, setFieldError, hasLeftPage) => {
    if (!facility) return;
    const enteredData = { identity, person, terms, consents };
    const registrationData = createRegistrationData({ ...enteredData, facilityId: facility.id, customerType });
    // An earlier attempt may have created the account although its response got lost. The validation would then report
    // the e-mail address as taken.
    const existingAccount = loggedInId
      ? { result: loggedInId }
      : await dispatch(logInIfAccountExists(registrationData, showWarning));
    if (hasLeftPage()) return;
    if (existingAccount.error) return showError(existingAccount.error);
    const customerId = existingAccount.result;
    const personalData = {
      ...registrationData,
      consents: [consents],
      // An existing account already has a password.
      ...(customerId ? { password: '' } : getMassSendingPermissions(consents)),
    };
    dispatch(setPersonalDataFilledValues(toFilledValues(enteredData)));
    const { error } = await dispatch(
      customerId
        ? validateExistingCustomer(personalData, customerId, setFieldError, t)
        : validateCustomer(personalData, setFieldError, t),
    );
    if (hasLeftPage()) return;
    if (error) return showError(error);
    // The order contains the applicant's birth date and e-mail address, so another applicant needs a new order.
    const isSameApplicant =
      previousPersonalData?.email === personalData.email && isSamePerson(previousPersonalData, personalData);
    if (!customerId && !isSameApplicant) dispatch(resetCreatedOrder());
    const hasPbsConsent = await checkForPbsConsent(customerId);
    if (hasLeftPage()) return;
    dispatch(clearValidation());
    setAlreadyHavePbsConsent?.(hasPbsConsent);
    setActiveTabIndex(getNextStep(activeTabIndex, subscription, hasPbsConsent));
  };
}
