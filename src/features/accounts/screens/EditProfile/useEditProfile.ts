/*
 * Joins the stored profile, the person from the register lookup and the member's own selections
 * into one form, and sends the changes to the server. `useIdentity` supplies the personal number
 * and the birth date, and the rule functions decide from both sources which fields can be edited.
 * Submitting the form runs `save`, which builds the update and ends the editing only if the save
 * succeeds. Errors from the check of the number arrive through the store and are then shown in the
 * form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { Sex } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { useForm } from '@/ui-kit/form/useForm';
import { getPersonalIdError } from '../../rules/personalId';
import {
  getAddressCountry,
  getCallingCode,
  getEditableFields,
  getEditNotices,
  getInitialProfileForm,
  getProfileRules,
  type ProfileForm,
  toCustomerUpdate,
} from '../../rules/profileForm';
import { fetchCustomerProfile } from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { clearValidation } from '../../store/subscription/actions';
import { useSaveCustomer } from '../../useSaveCustomer';
import { useIdentity } from './useIdentity';

/** Lets the member edit their personal data, as far as the club and the population register allow it. */
export function useEditProfile() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const saveCustomer = useSaveCustomer();
  const profile = useAppSelector(selectCustomerProfile);
  const savedCustomerId = useAppSelector((state) => state.auth.customer?.id);
  const currentBusinessUnitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const registeredPerson = useAppSelector((state) => state.subscription.lookupCustomer);
  const personalIdError = useAppSelector((state) => getPersonalIdError(state.subscription));
  const identity = useIdentity(profile);
  const { personalId, birthDate, hasNoPersonalId } = identity;
  const [isEditing, setIsEditing] = useState(false);
  // These three stay undefined until the member selects something, so that the values from the
  // profile or the lookup show through.
  const [selectedSex, setSelectedSex] = useState<Sex>();
  const [selectedCountry, setSelectedCountry] = useState<CountryEntry>();
  const [selectedCallingCode, setSelectedCallingCode] = useState<CountryEntry>();

  const facilityId = profile?.businessUnit?.id;
  const sources = { registeredPerson, profile };
  // The settings are hooks, so they must be read on every render and in the same order. Don't move
  // them behind a condition. `Boolean` turns a missing setting into `false`, which means not
  // editable.
  const editableFields = getEditableFields(sources, personalId, {
    birthDate: Boolean(useSetting('changeBirthDateOnWeb', facilityId)),
    firstName: Boolean(useSetting('changeFirstNameOnWeb', facilityId)),
    lastName: Boolean(useSetting('changeLastNameOnWeb', facilityId)),
  });
  // The profile wins here. A selection counts only while the profile has no value.
  const sex = profile?.sex || selectedSex;
  // A selection counts only while its field is editable. If a lookup result locks the country
  // after the member has selected one, the value falls back to the sources, and the old selection
  // isn't saved.
  const country = (editableFields.country && selectedCountry) || getAddressCountry(sources);
  const callingCode = (editableFields.callingCode && selectedCallingCode) || getCallingCode(sources);

  // `form` is declared below, because it needs `save` as its submit handler. That works because
  // `form` is read only when the member submits. Nothing is sent before the profile has loaded or
  // while the number is being checked. After a failed save, the page stays in editing mode, so the
  // input isn't lost.
  const save = useIgnoreWhileRunning(async (values: ProfileForm) => {
    if (!profile || identity.isChecking) return;
    const changes = toCustomerUpdate(values, profile, { sex, country, callingCode, currentBusinessUnitId });
    if (await saveCustomer(changes, profile.id, form.setFieldError, t)) setIsEditing(false);
  });

  const form = useForm<ProfileForm>({
    initialValues: getInitialProfileForm(sources, { ssnValidate: !hasNoPersonalId, ssn: personalId, birthDate }),
    rules: getProfileRules(personalIdError, callingCode),
    onSubmit: save,
  });

  // Shows the error if the server rejects the personal number. The form only validates a field when it changes, but the
  // response arrives later.
  const validatePersonalId = useEffectEvent(() => {
    // Only a number of full length is validated again. With a shorter or empty one, nothing
    // happens.
    if (personalId.length === identity.personalIdType.getPersonalIdLength())
      form.createChangeHandler('ssn')(personalId);
  });
  // Runs when the error changes, not on every keystroke. The effect event still reads the latest
  // number and form.
  useEffect(() => {
    if (personalIdError) validatePersonalId();
  }, [personalIdError]);

  // Reloads the profile when this page opens, but only if the member has already saved changes in this session. The
  // first save also causes a reload, because it sets `savedCustomerId`. After later saves, the store has the profile
  // from the response.
  useEffect(() => {
    if (savedCustomerId) void dispatch(fetchCustomerProfile(savedCustomerId));
  }, [dispatch, savedCustomerId]);

  return {
    form,
    identity,
    profile,
    isEditing,
    startEditing: () => setIsEditing(true),
    // Before editing starts, every field is locked. After that, each field follows its own rule.
    isLocked: (field: keyof typeof editableFields) => !isEditing || !editableFields[field],
    notices: isEditing ? getEditNotices(sources) : [],
    sex,
    setSex: setSelectedSex,
    country,
    setCountry: setSelectedCountry,
    callingCode,
    setCallingCode: setSelectedCallingCode,
    goBack: () => {
      // The store outlives this page, unlike the local selections, so its validation state has to
      // be cleared on the way out.
      dispatch(clearValidation());
      goBack();
    },
  };
}
