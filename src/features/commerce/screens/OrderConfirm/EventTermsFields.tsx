import { MTermsAndConditions } from '@/ui-kit/agreements/MTermsAndConditions/MTermsAndConditions';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import type { EventTerms } from './useEventTerms';

/** Nothing, where no event asks for anything. */
export function EventTermsFields({ terms }: { terms: EventTerms }) {
  if (!terms.needsTerms && !terms.needsConsent) return null;
  return (
    <>
      <MTermsAndConditions
        needAcceptRegistrationTerms={terms.needsTerms}
        needParentalConsent={terms.needsConsent}
        acceptedRegistrationTerms={terms.acceptsTerms}
        acceptedParentalConsent={terms.givesConsent}
        onCheckRegistrationTerms={terms.toggleTerms}
        onCheckParentalConsent={terms.toggleConsent}
        onPressRegistrationTermsReadMore={terms.readTerms}
        onPressParentalConsentsReadMore={terms.readConsent}
      />
      <MConsentModal
        isVisible={terms.openText === 'terms'}
        messageData={terms.terms}
        onBackdropPress={terms.closeText}
      />
      <MConsentModal
        isVisible={terms.openText === 'consent'}
        messageData={terms.consent}
        onBackdropPress={terms.closeText}
      />
    </>
  );
}
