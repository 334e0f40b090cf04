import { useState } from 'react';
import { PAYMENT_DETAILS_URL } from '@/foundation/config/settings';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { ownError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getRegistrationResult } from '@/ui-kit/rules/avtalegiroSetup';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { openContract } from '@/ui-kit/util/openContract';
import {
  generateAutogiroSignLinkForMyPaymentDetails,
  generateAvtalegiroLinkForMyPaymentDetails,
  generateCardConsentLinkForMyPaymentDetails,
} from '../../store/payment/operations';

const toastPlace = { bottom: 50 };

/** The pages on which consents are signed and registered: one at a time, and `onChanged` after each. */
export function useConsentPages(onChanged: () => void) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const [address, setAddress] = useState<string>();

  const sayError = ({ code, options } = ownError(SOMETHING_WENT_WRONG)) =>
    showToast(t(`errors:${code}`, options), 'error', toastPlace);

  const openPage = async ({ result, error }: Outcome<string | null>) => {
    if (result) setAddress(result);
    else sayError(error);
  };

  const run = useOneAtATime((work: (customer: number) => Promise<void>) =>
    customerId ? work(customerId) : Promise.resolve(),
  );

  const closePage = () => {
    setAddress(undefined);
    onChanged();
  };
  return {
    page: address
      ? {
          url: address,
          returnAddress: PAYMENT_DETAILS_URL,
          onPressBack: closePage,
          onReturn: (parameters: ReturnUrlParameters) => {
            closePage();
            if (getRegistrationResult(parameters) === 'failure') {
              showToast(t('profilePage:updatingDetailsFailed'), 'error', toastPlace);
            } else {
              showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success', toastPlace);
            }
            return true;
          },
        }
      : undefined,
    sign: (consentId: number) =>
      run(async (customer) => {
        const { result, error } = await dispatch(generateAutogiroSignLinkForMyPaymentDetails(customer, consentId));
        if (!result) sayError(error);
        else if (result.signed) onChanged();
        else void openContract(result.documentUrl).then((wasRead) => wasRead && onChanged());
      }),
    registerAvtalegiro: (companyId: number) =>
      run(async (customer) => {
        const returnAddress = `${PAYMENT_DETAILS_URL}?updated=DIRECT_DEBIT_NO`;
        await openPage(await dispatch(generateAvtalegiroLinkForMyPaymentDetails(customer, companyId, returnAddress)));
      }),
    renewCard: (facilityId: number) =>
      run(async (customer) => {
        const returnAddress = `${PAYMENT_DETAILS_URL}?updated=CARD_CONSENT`;
        await openPage(await dispatch(generateCardConsentLinkForMyPaymentDetails(customer, facilityId, returnAddress)));
      }),
  };
}
