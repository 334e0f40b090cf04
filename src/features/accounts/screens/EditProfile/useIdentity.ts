import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { isFacilityInDenmark } from '@/ui-kit/rules/facilityCountry';
import { usePersonalId } from '@/ui-kit/rules/usePersonalId';
import type { MemberProfile } from '../../store/customer/actions';
import { clearIDontHaveSSNInput, clearSSNData, setIDontHaveSSNInput } from '../../store/subscription/actions';
import { checkPersonalId } from '../../store/subscription/operations';

/** Returns the personal number from the profile. Danish numbers lose their hyphen, because the input field has none. */
const getStoredId = ({ businessUnit, ssn }: MemberProfile) =>
  isFacilityInDenmark(businessUnit) ? ssn?.replaceAll('-', '') : ssn;

/** Holds the personal number and the birth date of the profile page. A member without a stored number can enter one, or
 * tick that they have none. The server checks the number after every change. */
export function useIdentity(profile: MemberProfile | null) {
  const dispatch = useAppDispatch();
  const hasNoPersonalId = useAppSelector((state) => state.subscription.iDontHaveSSNNumber);
  const isChecking = useAppSelector(
    ({ subscription }) => subscription.isFetchingLookupCustomer || subscription.isValidatingSSN,
  );
  const facility = profile?.businessUnit;
  const personalIdType = usePersonalId(facility);
  const storedId = profile && getStoredId(profile);
  const storedBirthDate = (storedId && personalIdType.getBirthDateFromPersonalId(storedId)) || profile?.birthDate || '';
  const [typedId, setTypedId] = useState('');
  const [selectedBirthDate, setSelectedBirthDate] = useState<string | null>(null);

  // Deletes the result of an earlier check, for example from a sign-up. Otherwise the form would contain another
  // person's data.
  useEffect(() => {
    dispatch(clearSSNData());
    dispatch(storedId ? clearIDontHaveSSNInput() : setIDontHaveSSNInput());
  }, [dispatch, storedId]);

  const resetIdentity = () => {
    dispatch(clearSSNData());
    setTypedId('');
    setSelectedBirthDate(null);
  };

  return {
    personalIdType,
    hasNoPersonalId,
    /** The profile can't be saved during the check, because a wrong personal number could not be corrected later. */
    isChecking,
    personalId: storedId || typedId,
    birthDate: selectedBirthDate ?? storedBirthDate,
    setBirthDate: setSelectedBirthDate,
    changePersonalId: (text: string) => {
      if (!text || !facility) return resetIdentity();
      setTypedId(text);
      // Swedish and Danish numbers contain the birth date.
      setSelectedBirthDate(personalIdType.getBirthDateFromPersonalId(text, selectedBirthDate ?? storedBirthDate) ?? '');
      void dispatch(checkPersonalId(text, facility));
    },
    togglePersonalId: () => {
      resetIdentity();
      dispatch(hasNoPersonalId ? clearIDontHaveSSNInput() : setIDontHaveSSNInput());
    },
  };
}
