import { useTranslation } from '@/foundation/util/translator';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import type { FacilityLocation } from '@/ui-kit/rules/facilityCountry';
import { usePersonalId } from '@/ui-kit/rules/usePersonalId';
import type { RequiredDetail } from '../../rules/participants';

type Props = {
  detailName: NonNullable<RequiredDetail>;
  value: string;
  onChange: (value: string) => void;
  /** True if the value comes from the server, so that the member can't change it. */
  isLocked: boolean;
  businessUnit: FacilityLocation;
  minimumAge?: number;
};

/** The field for a participant's personal number or birth date, whichever the event requires. */
export function PersonalDetailField({ detailName, value, onChange, isLocked, businessUnit, minimumAge }: Props) {
  const { t } = useTranslation();
  const { ssnType, getPersonalIdPlaceholderText } = usePersonalId(businessUnit);
  return detailName === 'ssn' ? (
    <MSsnNumberInput
      label={t('personalData:personalIdNumber')}
      placeholder={getPersonalIdPlaceholderText()}
      value={value}
      onChangeSsn={onChange}
      disabled={isLocked}
      ssnType={ssnType}
    />
  ) : (
    <MBirthDateInput
      label={t('personalData:dateOfBirth')}
      selectedDate={value}
      setSelectedDate={onChange}
      disabled={isLocked}
      minAge={minimumAge ? String(minimumAge) : ''}
    />
  );
}
