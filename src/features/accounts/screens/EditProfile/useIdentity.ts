import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { isFacilityInDenmark } from '@/ui-kit/rules/facilityCountry';
import { usePersonalId } from '@/ui-kit/rules/usePersonalId';
import type { MemberProfile } from '../../store/customer/actions';
import { clearIDontHaveSSNInput, clearSSNData, setIDontHaveSSNInput } from '../../store/subscription/actions';
import { checkPersonalId } from '../../store/subscription/operations';

const getStoredId = ({ businessUnit, ssn }: MemberProfile) =>
  isFacilityInDenmark(businessUnit) ? ssn?.replaceAll('-', '') : ssn;

/** Who the member is: by a personal id, about which every change asks the register, or by a birth date alone. */
export function useIdentity(profile: MemberProfile | null) {
  const dispatch = useAppDispatch();
  const hasNoPersonalId = useAppSelector((state) => state.subscription.iDontHaveSSNNumber);
  const isChecking = useAppSelector(
    ({ subscription }) => subscription.isFetchingLookupCustomer || subscription.isValidatingSSN,
  );
  const facility = profile?.businessUnit;
  const kind = usePersonalId(facility);
  const storedId = profile && getStoredId(profile);
  const storedBirthDate = (storedId && kind.getBirthDateFromPersonalId(storedId)) || profile?.birthDate || '';
  const [typedId, setTypedId] = useState('');
  const [birthDate, setBirthDate] = useState<string | null>(null);

  // What was found while somebody signed up must not fill in the profile of whoever is logged in.
  useEffect(() => {
    dispatch(clearSSNData());
    dispatch(storedId ? clearIDontHaveSSNInput() : setIDontHaveSSNInput());
  }, [dispatch, storedId]);

  const startOver = () => {
    dispatch(clearSSNData());
    setTypedId('');
    setBirthDate(null);
  };

  return {
    kind,
    hasNoPersonalId,
    /** Once saved, a personal id cannot be changed: until it is known whose it is, nothing may be. */
    isChecking,
    personalId: storedId || typedId,
    birthDate: birthDate ?? storedBirthDate,
    setBirthDate,
    enterPersonalId: (text: string) => {
      if (!text || !facility) return startOver();
      setTypedId(text);
      setBirthDate(kind.getBirthDateFromPersonalId(text, birthDate ?? storedBirthDate) ?? '');
      void dispatch(checkPersonalId(text, facility));
    },
    togglePersonalId: () => {
      startOver();
      dispatch(hasNoPersonalId ? clearIDontHaveSSNInput() : setIDontHaveSSNInput());
    },
  };
}
