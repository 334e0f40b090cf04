/*
 * Requests a link for the chosen consent and takes the member to the page behind it. Links for
 * Avtalegiro and cards end up in `pageUrl`, which the caller shows by means of `page`, while an
 * Autogiro contract is handed to `openContract`. All three requests go through the same
 * `runWithCustomer`, so they share one guard against running at once.
 */
import { useState } from 'react';
import { PAYMENT_DETAILS_URL } from '@/foundation/config/settings';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { createErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getRegistrationResult } from '@/ui-kit/rules/avtalegiroSetup';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { openContract } from '@/ui-kit/util/openContract';
import {
  generateAutogiroSignLinkForMyPaymentDetails,
  generateAvtalegiroLinkForMyPaymentDetails,
  generateCardConsentLinkForMyPaymentDetails,
} from '../../store/payment/operations';

const toastPosition = { bottom: 50 };

/** Opens the web pages on which a member signs or registers consents, one at a time. Calls `onChanged` after each. */
export function useConsentPages(onChanged: () => void) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const [pageUrl, setPageUrl] = useState<string>();

  // The default value covers an outcome that has neither a link nor an error, so the member still
  // sees a general message.
  const showError = ({ code, options } = createErrorMessage(SOMETHING_WENT_WRONG)) =>
    showToast(t(`errors:${code}`, options), 'error', toastPosition);

  // A null or empty link counts as a failure, even when the operation reports no error.
  const openPageOrShowError = async ({ result, error }: Outcome<string | null>) => {
    if (result) setPageUrl(result);
    else showError(error);
  };

  // Without a customer id nothing is requested and no error is shown.
  const runWithCustomer = useIgnoreWhileRunning((operation: (customer: number) => Promise<void>) =>
    customerId ? operation(customerId) : Promise.resolve(),
  );

  // Also used for the back button, because the member may have finished on the page before going
  // back, and only `onChanged` brings in the new state.
  const closePage = () => {
    setPageUrl(undefined);
    onChanged();
  };
  return {
    page: pageUrl
      ? {
          url: pageUrl,
          returnUrl: PAYMENT_DETAILS_URL,
          onPressBack: closePage,
          onReturn: (parameters: ReturnUrlParameters) => {
            closePage();
            // Only 'failure' leads to the error toast; any other result is reported as a success.
            if (getRegistrationResult(parameters) === 'failure') {
              showToast(t('profilePage:updatingDetailsFailed'), 'error', toastPosition);
            } else {
              showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success', toastPosition);
            }
            return true;
          },
        }
      : undefined,
    sign: (consentId: number) =>
      runWithCustomer(async (customer) => {
        const { result, error } = await dispatch(generateAutogiroSignLinkForMyPaymentDetails(customer, consentId));
        // There are three ways on: no result shows an error, a contract that is already signed
        // only needs `onChanged`, and otherwise the document is opened. Opening isn't awaited, so
        // the guard is released while the contract is still open, and `onChanged` is skipped if it
        // couldn't be opened.
        if (!result) showError(error);
        else if (result.signed) onChanged();
        else void openContract(result.documentUrl).then((wasOpened) => wasOpened && onChanged());
      }),
    registerAvtalegiro: (companyId: number) =>
      runWithCustomer(async (customer) => {
        // The query tells the two kinds of registration apart in the link request, while
        // `page.returnUrl` stays the bare PAYMENT_DETAILS_URL for both.
        const returnUrl = `${PAYMENT_DETAILS_URL}?updated=DIRECT_DEBIT_NO`;
        await openPageOrShowError(
          await dispatch(generateAvtalegiroLinkForMyPaymentDetails(customer, companyId, returnUrl)),
        );
      }),
    renewCard: (facilityId: number) =>
      runWithCustomer(async (customer) => {
        const returnUrl = `${PAYMENT_DETAILS_URL}?updated=CARD_CONSENT`;
        await openPageOrShowError(
          await dispatch(generateCardConsentLinkForMyPaymentDetails(customer, facilityId, returnUrl)),
        );
      }),
  };
}
