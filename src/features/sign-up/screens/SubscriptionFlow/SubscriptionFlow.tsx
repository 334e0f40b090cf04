/*
 * Draws the sign-up as one page whose content depends on the active step. useSubscriptionFlow
 * holds the step number, the shared form data and the checkout, and each step gets activeTabIndex
 * and its setter to move on by itself. A step is mounted only while it is active, so anything a
 * later step needs must be kept in formState or the store. The bank page and the empty frame take
 * precedence over the steps.
 */
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { StepFrame } from '../../components/StepFrame/StepFrame';
import { isPaidByPbs, SubscriptionFlowStep } from '../../rules/steps';
import { Additions } from '../Additions/Additions';
import { AutogiroPage } from '../BankDetails/AutogiroPage';
import { PbsConsent } from '../BankDetails/PbsConsent';
import { Confirm } from '../Confirm/Confirm';
import { PersonalData } from '../PersonalData/PersonalData';
import { PrimaryFacility } from '../PrimaryFacility/PrimaryFacility';
import { SubscriptionChoiceStep } from '../SubscriptionChoiceStep/SubscriptionChoiceStep';
import { useSubscriptionFlow } from './useSubscriptionFlow';

const { FACILITY, SUBSCRIPTION, PERSONAL_DATA, BANK_DETAILS, ADDITIONS, CONFIRM } = SubscriptionFlowStep;

/**
 * The Record type demands an entry for each step. The number of entries is also the denominator of
 * the progress bar, so an extra entry changes the progress of all steps.
 */
const texts: Record<SubscriptionFlowStep, { title: TranslationKey; caption: TranslationKey }> = {
  [FACILITY]: { title: 'subscription:primaryFacility', caption: 'subscription:selectYourFacility' },
  [SUBSCRIPTION]: { title: 'subscription:subscriptionUppercase', caption: 'subscription:selectSubscription' },
  [PERSONAL_DATA]: { title: 'subscription:personalData', caption: 'subscription:yourPersonalData' },
  [BANK_DETAILS]: { title: 'subscription:enterBankDetails', caption: 'subscription:autogiroConsent' },
  [ADDITIONS]: { title: 'subscription:productAdditions', caption: 'subscription:addProducts' },
  [CONFIRM]: { title: 'subscription:confirmUppercase', caption: 'subscription:confirmPayment' },
};

/** All steps of buying a membership, for newcomers and for members. */
export function SubscriptionFlow() {
  const { t } = useTranslation();
  const flow = useSubscriptionFlow();
  const { activeTabIndex, setActiveTabIndex, isMember, subscription, formState, checkout } = flow;
  const step = { activeTabIndex, setActiveTabIndex };
  const { title, caption } = texts[activeTabIndex];
  // Decides both the caption and the component of the bank step, so that the two agree.
  const isPbs = isPaidByPbs(subscription);
  // Somebody who isn't logged in creates an account in this step, so it gets another title than
  // for a member.
  const titleKey = activeTabIndex === PERSONAL_DATA && !isMember ? 'personalData:createUser' : title;
  const captionKey = activeTabIndex === BANK_DETAILS && isPbs ? 'subscription:betalingsservice' : caption;
  const filterHeader = { isFilterContain: true, displayFilterLoader: false, navigateToFilter: flow.openFilter };

  // This replaces the whole frame, so the active step is unmounted and loses its local state. The
  // hooks are called above the early returns because React needs them in the same order on each
  // render.
  if (checkout.page) return <BankPage {...checkout.page} />;
  // No step may load anything while the result page covers this page, or before the data of the previous purchase is
  // cleared.
  if (checkout.hasOpenedResult || !formState.isReady) return <PageFrame>{null}</PageFrame>;
  // A missing or empty list title falls back to the translated one. Progress counts from one:
  // index 2 of the six steps gives 3 / 6.
  return (
    <StepFrame
      title={(activeTabIndex === SUBSCRIPTION && flow.listTitle) || t(titleKey)}
      caption={t(captionKey)}
      progress={(activeTabIndex + 1) / Object.keys(texts).length}
      onPressBack={flow.stepBack}
      header={activeTabIndex === SUBSCRIPTION ? filterHeader : undefined}
    >
      {activeTabIndex === FACILITY && <PrimaryFacility {...step} />}
      {activeTabIndex === SUBSCRIPTION && (
        <SubscriptionChoiceStep {...step} webCategoryId={flow.webCategoryId} setTitleText={flow.setTitleText} />
      )}
      {activeTabIndex === PERSONAL_DATA && (
        <PersonalData {...step} createUser={false} setAlreadyHavePbsConsent={formState.setAlreadyHavePbsConsent} />
      )}
      {activeTabIndex === BANK_DETAILS &&
        (isPbs ? (
          <PbsConsent
            {...step}
            pbsConsentInfo={formState.pbsConsentInfo}
            setPbsConsentInfo={formState.setPbsConsentInfo}
          />
        ) : (
          <AutogiroPage {...step} />
        ))}
      {activeTabIndex === ADDITIONS && (
        <Additions {...step} additions={formState.additions} setAdditions={formState.setAdditions} />
      )}
      {activeTabIndex === CONFIRM && <Confirm checkout={checkout} />}
    </StepFrame>
  );
}
