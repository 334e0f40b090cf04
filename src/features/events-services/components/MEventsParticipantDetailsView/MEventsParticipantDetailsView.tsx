import { memo, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import type { Located } from '@/ui-kit/rules/facilityCountry';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { type AskedDetail, type DetailName, getDetail, type PersonalDetails } from '../../rules/participants';
import { PersonalDetailField } from '../PersonalDetailField/PersonalDetailField';

type Props = {
  /** From 1. */
  id: number;
  known: Partial<PersonalDetails>;
  typed: Partial<PersonalDetails>;
  onChange: (id: number, name: DetailName, value: string) => void;
  asked: AskedDetail;
  businessUnit: Located;
  minimumAge?: number;
  /** Whether this is the member; absent for who cannot be. */
  isMember?: boolean;
  isMemberFixed?: boolean;
  onToggleMember?: () => void;
};

/** One participant whom the member enters; all but the first are closed at the beginning. */
export const MEventsParticipantDetailsView = memo(function MEventsParticipantDetailsView({
  id,
  known,
  typed,
  onChange,
  asked,
  businessUnit,
  minimumAge,
  isMember,
  isMemberFixed,
  onToggleMember,
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(id === 1);
  const title = `${t('eventDetails:participant')} ${id}`;
  const detail = (name: DetailName) => ({ value: getDetail({ known, typed }, name), isKnown: Boolean(known[name]) });
  const nameField = (name: 'firstName' | 'lastName') => ({
    label: t(`personalData:${name}`),
    placeholder: t(`personalData:${name}`),
    value: detail(name).value,
    disabled: detail(name).isKnown,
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
              disabled={isMemberFixed}
              onChange={onToggleMember}
              testID={getTestID('check_box')}
            />
          )}
          <MTextInput {...nameField('firstName')} testID={getTestID('first_name_input')} />
          <MTextInput {...nameField('lastName')} testID={getTestID('last_name_input')} />
          {asked ? (
            <PersonalDetailField
              {...detail(asked)}
              asked={asked}
              businessUnit={businessUnit}
              minimumAge={minimumAge}
              onChange={(value) => onChange(id, asked, value)}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  card: { borderColor: colors.black[200], borderTopWidth: 1 },
  heading: { alignItems: 'center', flexDirection: 'row', height: 50, justifyContent: 'space-between' },
  fields: { gap: 16, paddingBottom: 24, paddingTop: 8 },
}));
