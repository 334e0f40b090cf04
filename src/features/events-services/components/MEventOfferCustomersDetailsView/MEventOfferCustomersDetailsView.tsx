import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { getName } from '@/ui-kit/rules/customerTexts';
import type { Located } from '@/ui-kit/rules/facilityCountry';
import { getTestID } from '@/ui-kit/util/a11y';
import { type AskedDetail, type DetailName, getDetail, type PersonalDetails } from '../../rules/participants';
import { PersonalDetailField } from '../PersonalDetailField/PersonalDetailField';

type Props = {
  id: number;
  known: Partial<PersonalDetails>;
  typed: Partial<PersonalDetails>;
  onChange: (id: number, name: DetailName, value: string) => void;
  isSelected: boolean;
  onToggle: (id: number) => void;
  asked: AskedDetail;
  businessUnit: Located;
  minimumAge?: number;
};

/** Somebody whom a priority offer names: the member says whether this person comes. */
export const MEventOfferCustomersDetailsView = memo(function MEventOfferCustomersDetailsView({
  id,
  known,
  typed,
  onChange,
  isSelected,
  onToggle,
  asked,
  ...field
}: Props) {
  const { t } = useTranslation();
  const name = getName(known) || `${t('eventDetails:participant')} ${id}`;
  return (
    <View style={styles.person}>
      <MCheckbox title={name} checked={isSelected} onChange={() => onToggle(id)} testID={getTestID('check_box')} />
      {isSelected && asked ? (
        <PersonalDetailField
          {...field}
          asked={asked}
          value={getDetail({ known, typed }, asked)}
          isKnown={Boolean(known[asked])}
          onChange={(value) => onChange(id, asked, value)}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ person: { gap: 16 } });
