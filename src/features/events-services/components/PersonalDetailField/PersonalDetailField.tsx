import { useTranslation } from '@/foundation/util/translator';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import type { Located } from '@/ui-kit/rules/facilityCountry';
import { usePersonalId } from '@/ui-kit/rules/usePersonalId';
import type { AskedDetail } from '../../rules/participants';

type Props = {
  asked: NonNullable<AskedDetail>;
  value: string;
  onChange: (value: string) => void;
  /** The club knows it already. */
  isKnown: boolean;
  businessUnit: Located;
  minimumAge?: number;
};

/** A participant's personal number or birth date, whichever the event asks for. */
export function PersonalDetailField({ asked, value, onChange, isKnown, businessUnit, minimumAge }: Props) {
  const { t } = useTranslation();
  const { ssnType, getPersonalIdPlaceholderText } = usePersonalId(businessUnit);
  return asked === 'ssn' ? (
    <MSsnNumberInput
      label={t('personalData:personalIdNumber')}
      placeholder={getPersonalIdPlaceholderText()}
      value={value}
      onChangeSsn={onChange}
      disabled={isKnown}
      ssnType={ssnType}
    />
  ) : (
    <MBirthDateInput
      label={t('personalData:dateOfBirth')}
      selectedDate={value}
      setSelectedDate={onChange}
      disabled={isKnown}
      minAge={minimumAge ? String(minimumAge) : ''}
    />
  );
}
