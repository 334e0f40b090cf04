import { useState } from 'react';
import { hasGivenConsent } from '@/features/accounts/rules/consents';
import { useSaveCustomerQuietly } from '@/features/accounts/useSaveCustomer';
import type { Named } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** Holds the state of the checkbox for the consent that a service or event requires. The checkbox is ticked at first if
 * the member has already given the consent. Without a required consent, it counts as ticked. */
export function useBookingConsent(consent: Named | undefined) {
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isGiven = useAppSelector(({ customer }) => !consent || hasGivenConsent(customer.customerProfile, consent.id));
  const saveCustomer = useSaveCustomerQuietly();
  const [memberChoice, setMemberChoice] = useState<boolean>();
  const isConsentTicked = memberChoice ?? isGiven;
  return {
    isConsentTicked,
    setIsConsentTicked: setMemberChoice,
    /** Saves the consent in the background, so that the booking can go on. If this fails, a toast shows the error. */
    saveConsent: () => {
      if (consent && customerId) void saveCustomer({ consents: [{ [consent.id]: isConsentTicked }] }, customerId);
    },
  };
}
