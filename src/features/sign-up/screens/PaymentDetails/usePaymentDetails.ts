/*
 * Fills the store with consents and companies, reads them back for the screen, and turns a press
 * on a consent into an action. The press offers the possible actions in the drawer, and the
 * selected one either opens the account form or starts signing or registration. The pages get
 * `load` as their callback, so the lists are fetched again after a visit. When the screen goes
 * away, the links are cleared from the store and the required actions are loaded again.
 */
import { useCallback, useEffect, useState } from 'react';
import { getPaymentDetailsForCustomer } from '@/features/accounts/store/customer/operations';
import { useLoadRequiredActionsInMyPages } from '@/features/explore/useLoadRequiredActionsInMyPages';
import { DirectDebitConsentAction } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import type { AutogiroConsent, AvtalegiroConsent } from '@/foundation/models/records';
import { loadCompanies } from '@/foundation/store/app/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getActionsForAutogiroConsent, getActionsForAvtalegiroConsent } from '../../rules/consentActions';
import {
  clearAutogiroSignLinkInMyPaymentDetails,
  clearAvtalegiroLinkInMyPaymentDetails,
  clearCardConsentLinkInMyPaymentDetails,
} from '../../store/payment/actions';
import { useAccountChange } from './useAccountChange';
import { useConsentDrawer } from './useConsentDrawer';
import { useConsentPages } from './useConsentPages';

/** Loads the member's consents for direct debit and card payments, and lets the member change them. */
export function usePaymentDetails() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const companies = useAppSelector((state) => state.app.companies);
  // Null means that nothing has been requested yet, which counts as loading.
  const isLoading = useAppSelector((state) => state.customer.isLoadingDirectDebitConsents) !== false;
  const autogiroConsents = useAppSelector((state) => state.customer.autogiroConsents);
  const avtalegiroConsents = useAppSelector((state) => state.customer.avtalegiroConsents);
  const pbsConsents = useAppSelector((state) => state.customer.pbsConsents);
  const cardConsents = useAppSelector((state) => state.customer.cardConsents);
  const [hasFailed, setHasFailed] = useState(false);

  // `hasFailed` depends on the consents alone: the companies are loaded alongside without waiting,
  // and an error there isn't noticed here. A later load that succeeds resets the flag.
  const load = useCallback(async () => {
    if (!customerId) return;
    void dispatch(loadCompanies());
    const includesAvtalegiro = feature(Feature.AVTALEGIRO).enabled;
    const includesPbs = feature(Feature.PBS).enabled;
    const { error } = await dispatch(getPaymentDetailsForCustomer(customerId, includesAvtalegiro, includesPbs));
    setHasFailed(Boolean(error));
  }, [dispatch, customerId]);
  // `load` changes with the customer id, so this also runs when the id becomes known after the
  // first render.
  useEffect(() => {
    void load();
  }, [load]);

  const loadRequiredActions = useLoadRequiredActionsInMyPages();
  // The effect does nothing but return its cleanup. `loadRequiredActions` has to keep its identity
  // between renders, or the cleanup would run while the screen is still in use.
  useEffect(
    () => () => {
      dispatch(clearAutogiroSignLinkInMyPaymentDetails());
      dispatch(clearAvtalegiroLinkInMyPaymentDetails());
      dispatch(clearCardConsentLinkInMyPaymentDetails());
      loadRequiredActions();
    },
    [dispatch, loadRequiredActions],
  );

  const accountChange = useAccountChange();
  const pages = useConsentPages(load);
  const { open, drawer } = useConsentDrawer();
  // `isEmpty` looks at nothing but the lists, so it can also be true during loading or after a
  // failure. Check `isLoading` and `hasFailed` before showing that there are no consents.
  return {
    isLoading,
    hasFailed,
    load,
    companies,
    autogiroConsents,
    avtalegiroConsents,
    pbsConsents,
    cardConsents,
    isEmpty: [autogiroConsents, avtalegiroConsents, pbsConsents, cardConsents].every(({ length }) => length === 0),
    accountChange,
    page: pages.page,
    drawer,
    manageAutogiroConsent: (consent: AutogiroConsent) => {
      // `accountChange.consentId` still holds the value of this render after `close`, so the
      // comparison below works. With the form of consent 7 open, a press on 7 just closes it,
      // while a press on 8 closes it and opens the drawer for 8.
      accountChange.close();
      // The form of this consent was open, so the member only wanted to close it.
      if (accountChange.consentId === consent.id) return;
      open(getActionsForAutogiroConsent(consent), (action) => {
        // Any action other than signing opens the account form, in line with the labels in the
        // drawer.
        if (action === DirectDebitConsentAction.AUTOGIRO_SIGN) void pages.sign(consent.id);
        else accountChange.open(consent.id);
      });
    },
    // The selected action is ignored, because each one offered here leads to the same
    // registration.
    manageAvtalegiroConsent: (consent: AvtalegiroConsent) =>
      open(getActionsForAvtalegiroConsent(consent, companies), () => void pages.registerAvtalegiro(consent.company.id)),
    renewCard: pages.renewCard,
  };
}
export type PaymentDetailsScreen = ReturnType<typeof usePaymentDetails>;
