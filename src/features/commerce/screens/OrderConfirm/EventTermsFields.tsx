/*
 * Shows the checkboxes and, on "read more", the full text in a dialog. The component keeps no
 * state: what is required, what is ticked and which text is open all come from `terms`, and each
 * press calls back into it.
 */
import { MTermsAndConditions } from '@/ui-kit/agreements/MTermsAndConditions/MTermsAndConditions';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import type { EventTerms } from './useEventTerms';

/** The checkboxes for the terms and the parental consent that the events in the order require. Renders nothing if they
 * require neither. */
export function EventTermsFields({ terms }: { terms: EventTerms }) {
  if (!terms.needsTerms && !terms.needsConsent) return null;
  // `visibleText` holds a single value, so at most one of the two dialogs is open. Both close
  // through the same `hideText`.
  return (
    <>
      <MTermsAndConditions
        needAcceptRegistrationTerms={terms.needsTerms}
        needParentalConsent={terms.needsConsent}
        acceptedRegistrationTerms={terms.acceptsTerms}
        acceptedParentalConsent={terms.givesConsent}
        onCheckRegistrationTerms={terms.toggleTerms}
        onCheckParentalConsent={terms.toggleConsent}
        onPressRegistrationTermsReadMore={terms.showTerms}
        onPressParentalConsentsReadMore={terms.showConsent}
      />
      <MConsentModal
        isVisible={terms.visibleText === 'terms'}
        messageData={terms.terms}
        onBackdropPress={terms.hideText}
      />
      <MConsentModal
        isVisible={terms.visibleText === 'consent'}
        messageData={terms.consent}
        onBackdropPress={terms.hideText}
      />
    </>
  );
}
