import { useEffect, useEffectEvent, useState } from 'react';
import type { Sex } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { useForm } from '@/ui-kit/form/useForm';
import { getPersonalIdError } from '../../rules/personalId';
import {
  getAddressCountry,
  getCallingCode,
  getNotices,
  getOpenFields,
  getProfileForm,
  getProfileRules,
  type ProfileForm,
  toCustomerUpdate,
} from '../../rules/profileForm';
import { fetchCustomerProfile } from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { clearValidation } from '../../store/subscription/actions';
import { useSaveCustomer } from '../../useSaveCustomer';
import { useIdentity } from './useIdentity';

export function useEditProfile() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const saveCustomer = useSaveCustomer();
  const profile = useAppSelector(selectCustomerProfile);
  const updatedId = useAppSelector((state) => state.auth.customer?.id);
  const currentBusinessUnitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const found = useAppSelector((state) => state.subscription.lookupCustomer);
  const personalIdError = useAppSelector((state) => getPersonalIdError(state.subscription));
  const identity = useIdentity(profile);
  const { personalId, birthDate, hasNoPersonalId } = identity;
  const [isEditing, setIsEditing] = useState(false);
  const [chosenSex, setChosenSex] = useState<Sex>();
  const [chosenCountry, setChosenCountry] = useState<CountryEntry>();
  const [chosenCallingCode, setChosenCallingCode] = useState<CountryEntry>();

  const facilityId = profile?.businessUnit?.id;
  const sources = { found, profile };
  const openFields = getOpenFields(sources, personalId, {
    birthDate: Boolean(useSetting('changeBirthDateOnWeb', facilityId)),
    firstName: Boolean(useSetting('changeFirstNameOnWeb', facilityId)),
    lastName: Boolean(useSetting('changeLastNameOnWeb', facilityId)),
  });
  const sex = profile?.sex || chosenSex;
  const country = (openFields.country && chosenCountry) || getAddressCountry(sources);
  const callingCode = (openFields.callingCode && chosenCallingCode) || getCallingCode(sources);

  const save = useOneAtATime(async (values: ProfileForm) => {
    if (!profile || identity.isChecking) return;
    const changes = toCustomerUpdate(values, profile, { sex, country, callingCode, currentBusinessUnitId });
    if (await saveCustomer(changes, profile.id, form.setFieldError, t)) setIsEditing(false);
  });

  const form = useForm<ProfileForm>({
    initialValues: getProfileForm(sources, { ssnValidate: !hasNoPersonalId, ssn: personalId, birthDate }),
    rules: getProfileRules(personalIdError, callingCode),
    onSubmit: save,
  });

  // The answer comes after the last change of the field, which alone would have it checked.
  const checkPersonalId = useEffectEvent(() => {
    if (personalId.length === identity.kind.getPersonalIdLength()) form.change('ssn')(personalId);
  });
  useEffect(() => {
    if (personalIdError) checkPersonalId();
  }, [personalIdError]);

  // The club may hold something else than what was sent, such as the whole of a value that the register half hides.
  useEffect(() => {
    if (updatedId) void dispatch(fetchCustomerProfile(updatedId));
  }, [dispatch, updatedId]);

  return {
    form,
    identity,
    profile,
    isEditing,
    edit: () => setIsEditing(true),
    isLocked: (field: keyof typeof openFields) => !isEditing || !openFields[field],
    notices: isEditing ? getNotices(sources) : [],
    sex,
    setSex: setChosenSex,
    country,
    setCountry: setChosenCountry,
    callingCode,
    setCallingCode: setChosenCallingCode,
    goBack: () => {
      dispatch(clearValidation());
      goBack();
    },
  };
}
