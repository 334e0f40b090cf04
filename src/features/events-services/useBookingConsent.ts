import { useState } from 'react';
import { hasGiven } from '@/features/accounts/rules/consents';
import { useSaveCustomerQuietly } from '@/features/accounts/useSaveCustomer';
import type { Named } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** What a service or an event asks consent for: ticked if the member has given it before, and saved with the booking. */
export function useBookingConsent(consent: Named | undefined) {
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isGiven = useAppSelector(({ customer }) => !consent || hasGiven(customer.customerProfile, consent.id));
  const saveCustomer = useSaveCustomerQuietly();
  const [answer, setAnswer] = useState<boolean>();
  const isConsentTicked = answer ?? isGiven;
  return {
    isConsentTicked,
    setIsConsentTicked: setAnswer,
    /** The booking does not wait for it; a failure is said. */
    saveConsent: () => {
      if (consent && customerId) void saveCustomer({ consents: [{ [consent.id]: isConsentTicked }] }, customerId);
    },
  };
}
