import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { ReceiptContent } from './ReceiptContent';
import { useReceiptScreen } from './useReceiptScreen';

/** Where every payment ends: what was paid, or will be, and a way on. */
export function Receipt() {
  const { t } = useTranslation();
  const { isLoading, receipt, order, news, hasFailed, isPaidLater, ...screen } = useReceiptScreen();
  if (isLoading)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );

  const title = t(receipt ? 'subscription:yourReceipt' : 'subscription:yourOrderConfirmation');
  const hasPaper = Boolean(receipt ?? order);
  return (
    <PageFrame>
      {hasPaper ? (
        <PageForm tabIndex={0} testID={getTestID('receipt_scroll_view')}>
          <LightText
            {...a11yHeader({ label: title })}
            type="primaryMdBoldUpper"
            numberOfLines={1}
            textAlign="center"
            testID={getTestID('receipt_page_header')}
            title={title}
          />
          <ReceiptContent {...{ receipt, order, isPaidLater }} isNoShowFeeOrder={screen.isNoShowFeeOrder} />
        </PageForm>
      ) : (
        <MListEmptyCard
          placeholderTitle={t(news.title)}
          placeholderSubTitle={t(news.text)}
          iconName={hasFailed ? 'frown' : 'check-circle'}
          iconSize={80}
        />
      )}
      <PageFooter>
        <MButton
          buttonType="large_contained"
          title={screen.isNoShowFeeOrder ? t('common:close').toUpperCase() : t('subscription:returnToMenu')}
          onPress={screen.leave}
          testID={getTestID('close_button')}
        />
      </PageFooter>
      <MConfirmationModal
        isOpenModal={screen.isNewsOpen && hasPaper}
        title={t(news.title)}
        description={t(news.text)}
        descriptionTextType="secondaryMdRegular"
        confirmText={t(hasFailed ? 'subscription:retry' : 'subscription:viewReceipt')}
        onConfirm={hasFailed ? screen.payAgain : screen.closeNews}
        cancelText={t(hasFailed ? 'subscription:cancel' : 'subscription:exploreMore')}
        hideCancelButton={!hasFailed && !isPaidLater}
        onCancel={screen.leave}
        onRequestClose={hasFailed ? screen.leave : screen.closeNews}
      />
    </PageFrame>
  );
}
