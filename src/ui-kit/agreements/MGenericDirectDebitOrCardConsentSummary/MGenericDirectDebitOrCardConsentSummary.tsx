/*
 * Puts together the summary of one consent: its status, the rows for its type and then the
 * optional controls and the warning. `consentFields` decides which details appear and in what
 * order, and the values are looked up by name. The component holds no state; presses on the button
 * and the dropdown go to the parent, which passes new props back.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { getAutogiroConsentStatus } from '@/ui-kit/rules/consentStatuses';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';
import { MText } from '@/ui-kit/text/MText/MText';
import { MWarningMsgDisplay } from '@/ui-kit/text/MWarningMsgDisplay/MWarningMsgDisplay';
import { getTestID } from '@/ui-kit/util/a11y';
import { ChangeAccountButton } from '../ChangeAccountButton/ChangeAccountButton';
import { type ConsentDetails, type ConsentType, consentFields } from './consentFields';

/**
 * Takes in `ConsentDetails`, so a detail added to that type is accepted here too and lands in
 * `details` with no change to the parameters.
 */
type Props = ConsentDetails & {
  /**
   * Selects the rows from `consentFields` and the title of the change button.
   */
  type: ConsentType;
  /** The status of a Norwegian consent, as translated text. */
  directDebitNOStatus?: string;
  /** The statuses of a Swedish consent, as codes from the server. */
  directDebitSEStatuses?: string[];
  showChangeAccountDetailsButton?: boolean;
  /**
   * Matters only while the button is shown. The parent has to flip it after a press, since the
   * button doesn't remember its state.
   */
  changeAccountDetailsButtonExpanded?: boolean;
  /** False if the button opens a page instead of expanding a form. */
  showChangeAccountDetailsButtonIcon?: boolean;
  onClickChangeAccountButton?: () => void;
  /** Shows a dropdown with what the member can do with the consent. The parent opens the list of options. */
  showDropDown?: boolean;
  /**
   * Handed to the dropdown as the name of its selected option.
   */
  dropDownPlaceholder?: string;
  dropDownDisabled?: boolean;
  onClickDropDown?: () => void;
  showWarningForCardConsent?: boolean;
};

/** The status and the details of a direct debit or card consent, with optional controls for changing it. */
export function MGenericDirectDebitOrCardConsentSummary({
  type,
  directDebitNOStatus,
  directDebitSEStatuses = [],
  showChangeAccountDetailsButton = false,
  changeAccountDetailsButtonExpanded = false,
  showChangeAccountDetailsButtonIcon = true,
  onClickChangeAccountButton,
  showDropDown = false,
  dropDownPlaceholder = '',
  dropDownDisabled = false,
  onClickDropDown,
  showWarningForCardConsent = false,
  ...details
}: Props) {
  const { t } = useTranslation();
  const { accent, primary } = useThemeColors();
  // An empty text and an empty list both count as no status. With a status, the fields get a
  // margin of 24 above them; without one, they start at the top.
  const hasStatus = Boolean(directDebitNOStatus) || directDebitSEStatuses.length > 0;
  // A detail that is absent or empty shows "-", so a row never disappears: a `CARD_CONSENT` with
  // only a card number gives that number and three dashes. The index is part of each status key
  // because the same code may occur twice, and React needs distinct keys. Only
  // `CONTRACT_NOT_SIGNED` gets the accent colour.
  return (
    <View>
      {directDebitNOStatus ? (
        <MText type="primaryXsBoldUpper" color={primary[100]} title={directDebitNOStatus} />
      ) : null}
      {directDebitSEStatuses.length > 0 ? (
        <View style={styles.statuses}>
          {directDebitSEStatuses.map((code, index) => (
            <MText
              key={`${index} ${code}`}
              type="primaryXsBoldUpper"
              color={code === 'CONTRACT_NOT_SIGNED' ? accent[300] : primary[100]}
              title={getAutogiroConsentStatus(code, t)}
            />
          ))}
        </View>
      ) : null}
      <View style={[styles.fields, hasStatus && styles.fieldsBelowStatus]}>
        {consentFields[type].map(([titleKey, detailName]) => (
          <MLabelView key={detailName} title={t(titleKey)} value={details[detailName] || '-'} />
        ))}
        {showChangeAccountDetailsButton ? (
          <ChangeAccountButton
            title={t(type === 'CARD_CONSENT' ? 'personalData:updateCardConsent' : 'personalData:changeAccountDetails')}
            isExpanded={changeAccountDetailsButtonExpanded}
            hasChevron={showChangeAccountDetailsButtonIcon}
            onPress={onClickChangeAccountButton}
          />
        ) : null}
      </View>
      {showDropDown ? (
        <View style={styles.dropDown}>
          <MDropdown
            selectedOption={{ name: dropDownPlaceholder }}
            disabled={dropDownDisabled}
            onPress={onClickDropDown}
            testID={getTestID('drop_down')}
          />
        </View>
      ) : null}
      {showWarningForCardConsent ? (
        <MWarningMsgDisplay
          message={t('personalData:bottomMsgPart1')}
          secondaryMessage={t('personalData:bottomMsgPart2')}
        />
      ) : null}
    </View>
  );
}

/**
 * The change button sits inside `fields`, so it keeps the same gap of 16 as the rows.
 */
const styles = StyleSheet.create({
  statuses: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap' },
  fields: { gap: 16 },
  fieldsBelowStatus: { marginTop: 24 },
  dropDown: { marginTop: 20 },
});
