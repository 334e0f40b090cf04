/*
 * Requests the consent types of a facility and reads them back from the store, where the operation
 * puts them. The facility's settings for email, SMS and mail serve as defaults, which
 * `isConsentInitiallyGiven` receives together with the customer's own consents. Callers also get
 * everything that `useLoad` returns.
 */
import { useCallback } from 'react';
import type { ConsentType, CustomerProfile } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { useSetting } from '@/foundation/store/useSetting';
import { getEnabledValueForConsent, isConsentInitiallyGiven } from '../../rules/consents';
import { getPersonalDataConsentTypes } from '../subscription/operations';

/** Loads the types of consent that the facility asks for. `getDefaultValueForConsent` returns whether a consent is
 * ticked when the form opens, and `getEnabledValueForConsent` whether the member can change it. */
export function useConsents(businessUnitId?: number | null) {
  const dispatch = useAppDispatch();
  const consentTypes = useAppSelector((state) => state.subscription.consentTypes);
  const emailDefault = useSetting('defaultPersonAllowEmail', businessUnitId);
  const smsDefault = useSetting('defaultPersonAllowSms', businessUnitId);
  const mailDefault = useSetting('defaultPersonAllowMail', businessUnitId);

  // The callback is memoised so that `useLoad` receives a new function only if the facility or
  // `dispatch` changes. Without a facility it returns undefined and sends no request.
  const load = useLoad(
    useCallback(
      () => (businessUnitId ? dispatch(getPersonalDataConsentTypes(businessUnitId)) : undefined),
      [dispatch, businessUnitId],
    ),
  );

  // Keeps its identity until one of the three defaults changes, so it can be a dependency of a
  // caller's effect. `customer` may be null or left out, and the defaults are passed on in either
  // case.
  const getDefaultValueForConsent = useCallback(
    (consentId: number, type: ConsentType['type'], customer?: Pick<CustomerProfile, 'consents'> | null) =>
      isConsentInitiallyGiven(consentId, type, customer, { EMAIL: emailDefault, SMS: smsDefault, MAIL: mailDefault }),
    [emailDefault, smsDefault, mailDefault],
  );

  return { ...load, consentTypes, getDefaultValueForConsent, getEnabledValueForConsent };
}
