/*
 * Renders a person as a checkbox and, once ticked, a field for the required detail. The field's
 * value is looked up in the stored and the entered details, and edits go to the caller together
 * with the person's id. Because the id is passed back, the same callbacks can serve several
 * people, which lets the memoized component skip renders when its props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { getName } from '@/ui-kit/rules/customerTexts';
import type { FacilityLocation } from '@/ui-kit/rules/facilityCountry';
import { getTestID } from '@/ui-kit/util/a11y';
import { type DetailName, getDetail, type PersonalDetails, type RequiredDetail } from '../../rules/participants';
import { PersonalDetailField } from '../PersonalDetailField/PersonalDetailField';

type Props = {
  /**
   * Also stands in for a missing name: without one, person 12 is labelled with the word for
   * participant and 12.
   */
  id: number;
  /**
   * A stored value for the required detail locks its field.
   */
  storedDetails: Partial<PersonalDetails>;
  enteredDetails: Partial<PersonalDetails>;
  onChange: (id: number, name: DetailName, value: string) => void;
  isSelected: boolean;
  onToggle: (id: number) => void;
  /**
   * If there is none, ticking the checkbox shows no field.
   */
  requiredDetail: RequiredDetail;
  /**
   * Not read here, but passed on to the field with the minimum age.
   */
  businessUnit: FacilityLocation;
  minimumAge?: number;
};

/** A person named in one of the member's priority offers for an event. Ticking the checkbox includes this person in the
 * booking, and shows the field for the personal detail that the event requires. */
export const MEventOfferCustomersDetailsView = memo(function MEventOfferCustomersDetailsView({
  id,
  storedDetails,
  enteredDetails,
  onChange,
  isSelected,
  onToggle,
  requiredDetail,
  ...fieldProps
}: Props) {
  const { t } = useTranslation();
  const name = getName(storedDetails) || `${t('eventDetails:participant')} ${id}`;
  return (
    <View style={styles.person}>
      <MCheckbox title={name} checked={isSelected} onChange={() => onToggle(id)} testID={getTestID('check_box')} />
      {isSelected && requiredDetail ? (
        <PersonalDetailField
          {...fieldProps}
          detailName={requiredDetail}
          value={getDetail({ storedDetails, enteredDetails }, requiredDetail)}
          isLocked={Boolean(storedDetails[requiredDetail])}
          onChange={(value) => onChange(id, requiredDetail, value)}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ person: { gap: 16 } });
