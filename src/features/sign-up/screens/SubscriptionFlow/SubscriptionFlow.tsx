import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { PaymentPage } from '@/ui-kit/pages/BankPage/BankPage';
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

const texts: Record<SubscriptionFlowStep, { title: TranslationKey; caption: TranslationKey }> = {
  [FACILITY]: { title: 'subscription:primaryFacility', caption: 'subscription:selectYourFacility' },
  [SUBSCRIPTION]: { title: 'subscription:subscriptionUppercase', caption: 'subscription:selectSubscription' },
  [PERSONAL_DATA]: { title: 'subscription:personalData', caption: 'subscription:yourPersonalData' },
  [BANK_DETAILS]: { title: 'subscription:enterBankDetails', caption: 'subscription:autogiroConsent' },
  [ADDITIONS]: { title: 'subscription:productAdditions', caption: 'subscription:addProducts' },
  [CONFIRM]: { title: 'subscription:confirmUppercase', caption: 'subscription:confirmPayment' },
};

/** The way to a membership, for newcomers and for members. */
export function SubscriptionFlow() {
  const { t } = useTranslation();
  const flow = useSubscriptionFlow();
  const { activeTabIndex, setActiveTabIndex, isMember, subscription, entries, joining } = flow;
  const step = { activeTabIndex, setActiveTabIndex };
  const { title, caption } = texts[activeTabIndex];
  const isPbs = isPaidByPbs(subscription);
  const filterHeader = { isFilterContain: true, displayFilterLoader: false, navigateToFilter: flow.openFilter };

  if (joining.page) return <PaymentPage {...joining.page} />;
  // The result lies above; nothing below it may begin anew.
  if (joining.hasEnded || !entries.areReady) return <PageFrame>{null}</PageFrame>;
  return (
    <StepFrame
      title={
        (activeTabIndex === SUBSCRIPTION && flow.listTitle) ||
        t(activeTabIndex === PERSONAL_DATA && !isMember ? 'personalData:createUser' : title)
      }
      caption={t(activeTabIndex === BANK_DETAILS && isPbs ? 'subscription:betalingsservice' : caption)}
      progress={(activeTabIndex + 1) / Object.keys(texts).length}
      onPressBack={flow.stepBack}
      header={activeTabIndex === SUBSCRIPTION ? filterHeader : undefined}
    >
      {activeTabIndex === FACILITY && <PrimaryFacility {...step} />}
      {activeTabIndex === SUBSCRIPTION && (
        <SubscriptionChoiceStep {...step} webCategoryId={flow.webCategoryId} setTitleText={flow.setTitleText} />
      )}
      {activeTabIndex === PERSONAL_DATA && (
        <PersonalData {...step} createUser={false} setAlreadyHavePbsConsent={entries.setAlreadyHavePbsConsent} />
      )}
      {activeTabIndex === BANK_DETAILS &&
        (isPbs ? (
          <PbsConsent {...step} pbsConsentInfo={entries.pbsConsentInfo} setPbsConsentInfo={entries.setPbsConsentInfo} />
        ) : (
          <AutogiroPage {...step} />
        ))}
      {activeTabIndex === ADDITIONS && (
        <Additions {...step} additions={entries.additions} setAdditions={entries.setAdditions} />
      )}
      {activeTabIndex === CONFIRM && <Confirm joining={joining} />}
    </StepFrame>
  );
}
