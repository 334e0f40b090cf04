import { useTranslation } from '@/foundation/util/translator';
import { MAvtalegiroNote } from '@/ui-kit/agreements/MAvtalegiroNote/MAvtalegiroNote';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PaymentPage } from '@/ui-kit/pages/BankPage/BankPage';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { PurchaseContent } from './PurchaseContent';
import { ResultDialog } from './ResultDialog';
import { usePaymentResult } from './usePaymentResult';

/** Where the purchase of a membership ends: its receipt, and what it still wants from the member. */
export function PaymentResult() {
  const { t } = useTranslation();
  const screen = usePaymentResult();
  const { receipt, order, news } = screen;
  if (screen.page) return <PaymentPage {...screen.page} />;
  if (screen.isLoading)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );

  const title = t(receipt ? 'subscription:yourReceipt' : 'subscription:yourOrderConfirmation');
  return (
    <PageFrame>
      {receipt || order ? (
        <PageForm tabIndex={0}>
          <LightText
            {...a11yHeader({ label: title })}
            type="primaryMdBoldUpper"
            numberOfLines={1}
            textAlign="center"
            title={title}
          />
          {(news === 'TO_REGISTER' || news === 'REGISTRATION_FAILED') && (
            <MAvtalegiroNote paddingTop={0} onPressLink={screen.settleAvtalegiro} />
          )}
          {screen.sign && <MSignSignatureSection paddingTop={0} onPressLink={screen.sign} />}
          <PurchaseContent receipt={receipt} order={order} />
        </PageForm>
      ) : (
        <FailedCard onTryAgain={screen.reload} />
      )}
      <PageFooter>
        <MButton buttonType="large_contained" title={t('subscription:returnToMenu')} onPress={screen.returnToMenu} />
      </PageFooter>
      <ResultDialog {...screen} />
    </PageFrame>
  );
}
