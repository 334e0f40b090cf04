import { useCallback } from 'react';
import type { ConsentType, CustomerProfile } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { useSetting } from '@/foundation/store/useSetting';
import { getEnabledValueForConsent, isConsentGiven } from '../../rules/consents';
import { getPersonalDataConsentTypes } from '../subscription/operations';

/** Loads what the facility asks consent for, and tells how each box starts and whether it may be changed. */
export function useConsents(businessUnitId?: number | null) {
  const dispatch = useAppDispatch();
  const consentTypes = useAppSelector((state) => state.subscription.consentTypes);
  const allowsEmail = useSetting('defaultPersonAllowEmail', businessUnitId);
  const allowsSms = useSetting('defaultPersonAllowSms', businessUnitId);
  const allowsMail = useSetting('defaultPersonAllowMail', businessUnitId);

  const load = useLoad(
    useCallback(
      () => (businessUnitId ? dispatch(getPersonalDataConsentTypes(businessUnitId)) : undefined),
      [dispatch, businessUnitId],
    ),
  );

  const getDefaultValueForConsent = useCallback(
    (consentId: number, type: ConsentType['type'], customer?: Pick<CustomerProfile, 'consents'> | null) =>
      isConsentGiven(consentId, type, customer, { EMAIL: allowsEmail, SMS: allowsSms, MAIL: allowsMail }),
    [allowsEmail, allowsSms, allowsMail],
  );

  return { ...load, consentTypes, getDefaultValueForConsent, getEnabledValueForConsent };
}
