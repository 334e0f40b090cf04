/*
 * Shows a heading and, below it, one row for each consent that the parent marks as needed. The
 * component holds no state: the parent passes in what is accepted, a press on a row calls the
 * parent back, and the tick changes when the parent renders again with a new value.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MTermsAndConditionsBar } from '../MTermsAndConditionsBar/MTermsAndConditionsBar';

type Props = {
  /**
   * Without its `need...` flag a row is left out. The heading and the line above it are still
   * drawn when both flags are unset.
   */
  needParentalConsent?: boolean;
  needAcceptRegistrationTerms?: boolean;
  acceptedParentalConsent?: boolean;
  acceptedRegistrationTerms?: boolean;
  /**
   * Gets no argument, although the row offers the new value, so the parent has to toggle the value
   * it holds.
   */
  onCheckParentalConsent?: () => void;
  onCheckRegistrationTerms?: () => void;
  /**
   * Called with true when the link is pressed. This component never passes false, so the parent
   * has to reset its own open state.
   */
  onPressParentalConsentsReadMore?: (isOpen: boolean) => void;
  onPressRegistrationTermsReadMore?: (isOpen: boolean) => void;
};

/** The checkboxes for the parental consent and the terms that an event can require. */
export function MTermsAndConditions({
  needParentalConsent,
  needAcceptRegistrationTerms,
  acceptedParentalConsent,
  acceptedRegistrationTerms,
  onCheckParentalConsent,
  onCheckRegistrationTerms,
  onPressParentalConsentsReadMore,
  onPressRegistrationTermsReadMore,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <LightText
        accessibilityRole="header"
        type="primarySmBoldUpper"
        numberOfLines={1}
        title={t('events:conditions')}
        testID={getTestID('conditions_title')}
      />
      {needParentalConsent ? (
        <MTermsAndConditionsBar
          title={t('events:parentalConsents')}
          touchableTitle={t('events:forTheHandlingOfPersonalDetails')}
          checked={acceptedParentalConsent}
          setChecked={() => onCheckParentalConsent?.()}
          onPressReadMore={() => onPressParentalConsentsReadMore?.(true)}
        />
      ) : null}
      {needAcceptRegistrationTerms ? (
        <MTermsAndConditionsBar
          title={t('events:registrationTerms')}
          checked={acceptedRegistrationTerms}
          setChecked={() => onCheckRegistrationTerms?.()}
          onPressReadMore={() => onPressRegistrationTermsReadMore?.(true)}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  section: { borderColor: colors.gray[200], borderTopWidth: 2, gap: 16, paddingTop: 20 },
}));
