/*
 * Chooses between four views from the state of `usePaymentResult`: the bank's page, a loading
 * card, the purchase with reminders, or an error card for trying again. The dialog receives the
 * same state object, so its buttons and the links on the page run the same functions.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MAvtalegiroNote } from '@/ui-kit/agreements/MAvtalegiroNote/MAvtalegiroNote';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { PurchaseContent } from './PurchaseContent';
import { ResultDialog } from './ResultDialog';
import { usePaymentResult } from './usePaymentResult';

/** The page after the purchase of a membership. Shows the receipt, and what the member still has to do. */
export function PaymentResult() {
  const { t } = useTranslation();
  const screen = usePaymentResult();
  const { receipt, order, purchaseStatus } = screen;
  // Comes before the loading check, so that a purchase being loaded can't replace a bank page that
  // is open.
  if (screen.page) return <BankPage {...screen.page} />;
  if (screen.isLoading)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );

  // The receipt decides the title when both exist; an order alone is called a confirmation.
  const title = t(receipt ? 'subscription:yourReceipt' : 'subscription:yourOrderConfirmation');
  // The footer and the dialog stand outside the condition, so the member can leave and learn the
  // outcome even if neither receipt nor order could be loaded. The note about Avtalegiro depends
  // on the status and not on the dialog, so it remains after the dialog has been closed.
  return (
    <PageFrame>
      {receipt || order ? (
        <PageScrollView tabIndex={0}>
          <LightText
            {...a11yHeader({ label: title })}
            type="primaryMdBoldUpper"
            numberOfLines={1}
            textAlign="center"
            title={title}
          />
          {(purchaseStatus === 'TO_REGISTER' || purchaseStatus === 'REGISTRATION_FAILED') && (
            <MAvtalegiroNote paddingTop={0} onPressLink={screen.setUpAvtalegiro} />
          )}
          {screen.signContract && <MSignSignatureSection paddingTop={0} onPressLink={screen.signContract} />}
          <PurchaseContent receipt={receipt} order={order} />
        </PageScrollView>
      ) : (
        <LoadErrorCard onTryAgain={screen.reload} />
      )}
      <PageFooter>
        <MButton buttonType="large_contained" title={t('subscription:returnToMenu')} onPress={screen.returnToMenu} />
      </PageFooter>
      <ResultDialog {...screen} />
    </PageFrame>
  );
}
