/*
 * Draws one summary for each Swedish consent and, below the consent being changed, a form for the
 * new account. `usePaymentDetails` owns the state: the menu calls `manageAutogiroConsent`, and
 * `accountChange` says which consent has the form and supplies its props. The button that saves
 * the form isn't here but in the footer of `PaymentDetails`.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MGenericDirectDebitOrCardConsentSummary } from '@/ui-kit/agreements/MGenericDirectDebitOrCardConsentSummary/MGenericDirectDebitOrCardConsentSummary';
import { MUpdateAutogiroConsentForm } from '@/ui-kit/agreements/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
import { getFullAccountNumber } from '@/ui-kit/rules/bankAccount';
import { compareAutogiroConsentStatusCodes } from '@/ui-kit/rules/consentStatuses';
import { getActionsForAutogiroConsent } from '../../rules/consentActions';
import { ConsentSection } from './ConsentSection';
import type { PaymentDetailsScreen } from './usePaymentDetails';

type Props = Pick<PaymentDetailsScreen, 'autogiroConsents' | 'accountChange' | 'manageAutogiroConsent'>;

/** Lists the consents for Swedish direct debit. The one that is being changed has a form below it. */
export function AutogiroConsents({ autogiroConsents, accountChange, manageAutogiroConsent }: Props) {
  // The namespace is set here, so the keys below have no `personalData:` prefix.
  const { t } = useTranslation('personalData');
  return (
    <ConsentSection title={t('autogiroConsents')} consents={autogiroConsents}>
      {(consent) => {
        const { bankAccount, company, payerNumber, statuses } = consent;
        // `consentId` is undefined while nothing is being changed, which equals no consent's ID,
        // so no form shows. With `consentId` 7, only the consent with ID 7 gets one.
        const isChanging = accountChange.consentId === consent.id;
        // `map` and `filter` make new arrays, so `sort`, which works in place, leaves the consent
        // in the state untouched. If `statuses` is missing, the whole chain gives undefined. The
        // menu is hidden for a consent without actions. The form starts from the current clearing
        // and account numbers, or from empty text where they are missing.
        return (
          <>
            <MGenericDirectDebitOrCardConsentSummary
              type="DIRECT_DEBIT_SE"
              directDebitSEStatuses={statuses
                ?.map(({ code }) => code)
                .filter(Boolean)
                .sort(compareAutogiroConsentStatusCodes)}
              accountNumber={getFullAccountNumber(bankAccount) ?? undefined}
              company={company?.name}
              bank={bankAccount?.bankName}
              payerNumber={payerNumber}
              showDropDown={getActionsForAutogiroConsent(consent).length > 0}
              dropDownPlaceholder={t(isChanging ? 'changeAccountDetails' : 'manageAccount')}
              onClickDropDown={() => manageAutogiroConsent(consent)}
            />
            {isChanging && (
              <MUpdateAutogiroConsentForm
                {...accountChange.form}
                initialClearingNumber={bankAccount?.clearingNumber ?? ''}
                initialAccountNumber={bankAccount?.accountNumber ?? ''}
                showBankName={false}
              />
            )}
          </>
        );
      }}
    </ConsentSection>
  );
}
