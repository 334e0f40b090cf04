/*
 * Renders a collapsible section of a form: an optional checkbox, first and last name, and the
 * personal detail that the event requires, if any. Only the open state lives here. The details
 * belong to the caller, which receives edits with the participant's number and the name of the
 * detail. The component is memoized, so unstable callbacks or detail objects make it render again
 * each time.
 */
import { memo, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import type { FacilityLocation } from '@/ui-kit/rules/facilityCountry';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { type DetailName, getDetail, type PersonalDetails, type RequiredDetail } from '../../rules/participants';
import { PersonalDetailField } from '../PersonalDetailField/PersonalDetailField';

type Props = {
  /** The participant's number in the form, starting at 1. */
  id: number;
  /**
   * Takes part in each field's value and also decides its lock: a detail that is filled in here
   * can't be edited.
   */
  storedDetails: Partial<PersonalDetails>;
  /**
   * What has been typed so far. It isn't changed here: edits are reported through onChange, and
   * the caller passes in the new details.
   */
  enteredDetails: Partial<PersonalDetails>;
  onChange: (id: number, name: DetailName, value: string) => void;
  /**
   * Without one, the section ends after the two names.
   */
  requiredDetail: RequiredDetail;
  businessUnit: FacilityLocation;
  minimumAge?: number;
  /** Whether this participant is the member. Undefined for all but the first: nobody else can be the member. */
  isMember?: boolean;
  /** Locks the checkbox, because members can book events only for themselves at this facility. */
  isMemberRequired?: boolean;
  /**
   * Declared without a value, so the caller derives the new state from the current one. It matters
   * only if isMember is defined, because the checkbox is missing otherwise.
   */
  onToggleMember?: () => void;
};

/** The fields for one participant of an event, below a heading that opens and closes them. At first, only the fields of
 * the first participant are visible. */
export const MEventsParticipantDetailsView = memo(function MEventsParticipantDetailsView({
  id,
  storedDetails,
  enteredDetails,
  onChange,
  requiredDetail,
  businessUnit,
  minimumAge,
  isMember,
  isMemberRequired,
  onToggleMember,
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // Sets the initial state only: participant 1 starts open, 2 and higher start closed, and a later
  // change of id has no effect. Closing the section removes its fields but loses no details,
  // because the caller holds them.
  const [isOpen, setIsOpen] = useState(id === 1);
  const title = `${t('eventDetails:participant')} ${id}`;
  // An empty stored text counts as missing and leaves the field editable. With a stored first name
  // but no last name, only the first name is locked. The property names match those of
  // PersonalDetailField, which gets the result spread into it.
  const getFieldState = (name: DetailName) => ({
    value: getDetail({ storedDetails, enteredDetails }, name),
    isLocked: Boolean(storedDetails[name]),
  });
  // The name serves both as the key of the detail and as the end of the translation key, so
  // "firstName" reads personalData:firstName. Renaming one requires renaming the other.
  const getNameFieldProps = (name: 'firstName' | 'lastName') => ({
    label: t(`personalData:${name}`),
    placeholder: t(`personalData:${name}`),
    value: getFieldState(name).value,
    disabled: getFieldState(name).isLocked,
    onChangeText: (text: string) => onChange(id, name, text),
  });
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityLabel={title}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.heading}
      >
        <LightText accessible={false} type="primarySmBoldUpper" title={title} />
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={24} color={primary[200]} />
      </TouchableOpacity>
      {isOpen ? (
        <View style={styles.fields}>
          {isMember === undefined ? null : (
            <MCheckbox
              title={t('eventBookingsPage:iAmtheParticipant')}
              checked={isMember}
              disabled={isMemberRequired}
              onChange={onToggleMember}
              testID={getTestID('check_box')}
            />
          )}
          <MTextInput {...getNameFieldProps('firstName')} testID={getTestID('first_name_input')} />
          <MTextInput {...getNameFieldProps('lastName')} testID={getTestID('last_name_input')} />
          {requiredDetail ? (
            <PersonalDetailField
              {...getFieldState(requiredDetail)}
              detailName={requiredDetail}
              businessUnit={businessUnit}
              minimumAge={minimumAge}
              onChange={(value) => onChange(id, requiredDetail, value)}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  );
});

/**
 * The border is only at the top, so sections stacked on each other are divided by a single line.
 */
const useStyles = makeStyles((colors) => ({
  card: { borderColor: colors.black[200], borderTopWidth: 1 },
  heading: { alignItems: 'center', flexDirection: 'row', height: 50, justifyContent: 'space-between' },
  fields: { gap: 16, paddingBottom: 24, paddingTop: 8 },
}));
