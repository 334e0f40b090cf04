/*
 * Shows the member's consents in four groups: Swedish, Norwegian and Danish direct debit, and
 * cards. `usePaymentDetails` holds the data and the actions, and this component only chooses what
 * to draw. Choosing to manage a consent calls the hook, whose `drawer` props control the bottom
 * drawer. While an account is being changed, the form sits in the Swedish group and its save
 * button in the page footer, both driven by `accountChange`.
 */
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MGenericDirectDebitOrCardConsentSummary } from '@/ui-kit/agreements/MGenericDirectDebitOrCardConsentSummary/MGenericDirectDebitOrCardConsentSummary';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { getAvtalegiroConsentStatus } from '@/ui-kit/rules/consentStatuses';
import { getActionsForAvtalegiroConsent } from '../../rules/consentActions';
import { AutogiroConsents } from './AutogiroConsents';
import { ConsentSection } from './ConsentSection';
import { usePaymentDetails } from './usePaymentDetails';

/** The bank accounts and cards from which the member pays the fees. */
export function PaymentDetails() {
  const { t } = useTranslation();
  // Formats the expiry date of cards. A card without a date skips the formatting.
  const { getLocaleDate } = useDateTimeHelper();
  // One call feeds the whole page. Calling the hook again in a child would give that child its own
  // local state, so the parts get theirs as props. For cards, the button that renews is shown only
  // with a `businessUnit`, and its handler reads `businessUnit.id`, so the two must stay in step.
  const screen = usePaymentDetails();
  const { accountChange, companies } = screen;
  // While `page` is set, it takes the place of the whole screen. The hook above keeps running, so
  // its state is still there when the list returns.
  if (screen.page) return <BankPage {...screen.page} />;
  // A failed load with nothing to show gives only the error card. If there are consents, the error
  // card appears above them and the list stays usable. The placeholder for an empty list needs a
  // load that didn't fail. The footer compares `consentId` with undefined instead of testing its
  // truth, so an ID of 0 would count as well.
  return (
    <Page
      title={t('common:paymentDetails')}
      isLoading={screen.isLoading}
      loadingText={t('common:fetchingPaymentDetails')}
      footer={
        accountChange.consentId !== undefined && (
          <MButton
            buttonType="large_contained"
            {...getDisabledProps(!accountChange.canSave)}
            onPress={accountChange.save}
            title={t('personalData:save')}
          />
        )
      }
    >
      {screen.hasFailed && <LoadErrorCard onTryAgain={screen.load} />}
      {!screen.hasFailed && screen.isEmpty && (
        <MListEmptyCard placeholderTitle={t('profilePage:noPaymentDetails')} iconName="calendar" />
      )}
      {!screen.isEmpty && (
        <PageScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={screen.load} />}>
          <AutogiroConsents {...screen} />
          <ConsentSection title={t('personalData:avtalegiroConsents')} consents={screen.avtalegiroConsents}>
            {(consent) => {
              // The consent itself supplies only the company's name. The organization number and
              // the account number come from the matching entry in `companies`, and both stay
              // undefined if there is none.
              const company = companies.find(({ id }) => id === consent.company?.id);
              // A status without a text shows as a dash. The actions depend on `companies` too, so
              // the menu can be missing for a consent whose own data hasn't changed.
              return (
                <MGenericDirectDebitOrCardConsentSummary
                  type="DIRECT_DEBIT_NO"
                  directDebitNOStatus={getAvtalegiroConsentStatus(consent.status?.code, t) ?? '-'}
                  kid={consent.kid}
                  vat={company?.organizationNumber}
                  company={consent.company?.name}
                  companyAccountNumber={company?.directDebitAccountNumber}
                  showDropDown={getActionsForAvtalegiroConsent(consent, companies).length > 0}
                  dropDownPlaceholder={t('personalData:manageAccount')}
                  onClickDropDown={() => screen.manageAvtalegiroConsent(consent)}
                />
              );
            }}
          </ConsentSection>
          <ConsentSection title={t('personalData:bsConsents')} consents={screen.pbsConsents}>
            {({ company }) => (
              <MGenericDirectDebitOrCardConsentSummary type="DIRECT_DEBIT_DK" company={company?.name} />
            )}
          </ConsentSection>
          <ConsentSection title={t('personalData:cardConsents')} consents={screen.cardConsents}>
            {({ cardNumber, issuingNetwork, expirationDay, company, businessUnit }) => (
              <MGenericDirectDebitOrCardConsentSummary
                type="CARD_CONSENT"
                cardNumber={cardNumber}
                cardType={issuingNetwork}
                validThrough={expirationDay && getLocaleDate(expirationDay)}
                company={company?.name}
                showChangeAccountDetailsButton={Boolean(businessUnit)}
                showChangeAccountDetailsButtonIcon={false}
                onClickChangeAccountButton={() => void screen.renewCard(businessUnit.id)}
                showWarningForCardConsent
              />
            )}
          </ConsentSection>
        </PageScrollView>
      )}
      <MBottomDrawer heading={t('personalData:manageAccount')} isSelectable {...screen.drawer} />
    </Page>
  );
}
