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
  getMassSending,
  type Identity,
  isSamePerson,
  type Person,
  toFilledValues,
  toRegistration,
} from '../../rules/registration';
import { getNextStep, isPaidByPbs, type StepProps } from '../../rules/steps';
import { resumeAccount } from '../../store/joining/operations';
import { useCustomerType } from '../../useCustomerType';
import { useSayError } from './useShowError';
import type { Ending } from './useTermsAndConsentForm';

type Options = StepProps & {
  identity: Identity;
  person: Person;
  setAlreadyHavePbsConsent?: (hasConsent: boolean) => void;
};

/** Has the club look at what was entered, and moves on to the next step. */
export function useMembershipEnding({
  identity,
  person,
  activeTabIndex,
  setActiveTabIndex,
  setAlreadyHavePbsConsent,
}: Options): Ending {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const sayError = useSayError();
  /** Of what no field shows, as the page moves on. */
  const warn = useSayError([]);
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const customerType = useCustomerType();
  const describedBefore = useAppSelector((state) => state.subscription.personalData);
  const signedInId = useAppSelector((state) => state.auth.customerId);

  const findPbsConsent = async (customerId: number | null) => {
    let hasConsent = false;
    if (customerId && facility?.company?.id && isPaidByPbs(subscription)) {
      await dispatch(
        checkForExistingPBSConsents(customerId, facility.company.id, (answer) => {
          hasConsent = answer;
        }),
      );
    }
    return hasConsent;
  };

  return async ({ terms, consents }, setFieldError, isLeft) => {
    if (!facility) return;
    const entered = { identity, person, terms, consents };
    const registration = toRegistration({ ...entered, facilityId: facility.id, customerType });
    // Of an account that was asked for, the answer may have been lost: the club would call its e-mail taken.
    const earlier = signedInId ? { result: signedInId } : await dispatch(resumeAccount(registration, warn));
    if (isLeft()) return;
    if (earlier.error) return sayError(earlier.error);
    const customerId = earlier.result;
    const data = {
      ...registration,
      consents: [consents],
      // Whoever has an account by now has its password, too.
      ...(customerId ? { password: '' } : getMassSending(consents)),
    };
    dispatch(setPersonalDataFilledValues(toFilledValues(entered)));
    const { error } = await dispatch(
      customerId
        ? validateExistingCustomer(data, customerId, setFieldError, t)
        : validateCustomer(data, setFieldError, t),
    );
    if (isLeft()) return;
    if (error) return sayError(error);
    // An order holds the birth date of who joins, and where to send what comes along.
    const isOfSame = describedBefore?.email === data.email && isSamePerson(describedBefore, data);
    if (!customerId && !isOfSame) dispatch(resetCreatedOrder());
    const hasPbsConsent = await findPbsConsent(customerId);
    if (isLeft()) return;
    dispatch(clearValidation());
    setAlreadyHavePbsConsent?.(hasPbsConsent);
    setActiveTabIndex(getNextStep(activeTabIndex, subscription, hasPbsConsent));
  };
}
