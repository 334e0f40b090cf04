/*
 * Turns the state of `useReceiptScreen` into one of three views: a loading card, the receipt or
 * order, or a card with just the result message. With content, the message appears in a dialog on
 * top instead. After a failure the dialog offers to return to the payment, and after a success it
 * closes to uncover the content.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { ReceiptContent } from './ReceiptContent';
import { useReceiptScreen } from './useReceiptScreen';

/** The result page of the payment for a cart or a no-show fee. Shows the receipt or, without one, the order. A dialog
 * on top says whether the payment succeeded. */
export function Receipt() {
  const { t } = useTranslation();
  const { isLoading, receipt, order, resultMessage, hasFailed, isPaidLater, ...screen } = useReceiptScreen();
  // Returns without the footer and the dialog, so no result is announced before the loading has
  // finished.
  if (isLoading)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );

  // The receipt wins if both exist, so the title speaks of an order confirmation only while there
  // is no receipt.
  const title = t(receipt ? 'subscription:yourReceipt' : 'subscription:yourOrderConfirmation');
  // Also a condition for the dialog, because the card without content already shows the same title
  // and text.
  const hasContent = Boolean(receipt ?? order);
  // The dialog has three forms. A failed payment gets "retry" and "cancel", a successful one only
  // "view receipt", and an order to be paid later also gets "explore more", which leaves the page.
  // Closing the dialog in another way leaves the page after a failure, but just uncovers the
  // content after a success.
  return (
    <PageFrame>
      {hasContent ? (
        <PageScrollView tabIndex={0} testID={getTestID('receipt_scroll_view')}>
          <LightText
            {...a11yHeader({ label: title })}
            type="primaryMdBoldUpper"
            numberOfLines={1}
            textAlign="center"
            testID={getTestID('receipt_page_header')}
            title={title}
          />
          <ReceiptContent {...{ receipt, order, isPaidLater }} isNoShowFeeOrder={screen.isNoShowFeeOrder} />
        </PageScrollView>
      ) : (
        <MListEmptyCard
          placeholderTitle={t(resultMessage.title)}
          placeholderSubTitle={t(resultMessage.text)}
          iconName={hasFailed ? 'frown' : 'check-circle'}
          iconSize={80}
        />
      )}
      <PageFooter>
        <MButton
          buttonType="large_contained"
          title={screen.isNoShowFeeOrder ? t('common:close').toUpperCase() : t('subscription:returnToMenu')}
          onPress={screen.leavePage}
          testID={getTestID('close_button')}
        />
      </PageFooter>
      <MConfirmationModal
        isOpenModal={screen.isResultDialogOpen && hasContent}
        title={t(resultMessage.title)}
        description={t(resultMessage.text)}
        descriptionTextType="secondaryMdRegular"
        confirmText={t(hasFailed ? 'subscription:retry' : 'subscription:viewReceipt')}
        onConfirm={hasFailed ? screen.returnToPayment : screen.closeResultDialog}
        cancelText={t(hasFailed ? 'subscription:cancel' : 'subscription:exploreMore')}
        hideCancelButton={!hasFailed && !isPaidLater}
        onCancel={screen.leavePage}
        onRequestClose={hasFailed ? screen.leavePage : screen.closeResultDialog}
      />
    </PageFrame>
  );
}
