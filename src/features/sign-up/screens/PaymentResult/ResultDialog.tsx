import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import type { ResultNews } from '../../rules/getPurchaseStatus';
import type { usePaymentResult } from './usePaymentResult';

type Way = 'closeNews' | 'settleAvtalegiro' | 'leave';
type Button = [label: TranslationKey, way: Way];
type Content = { title: TranslationKey; text: TranslationKey; confirm?: Button; cancel?: Button };

const contents: Record<ResultNews, Content> = {
  PAID: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:thankYouForYourPurchase',
    confirm: ['subscription:viewReceipt', 'closeNews'],
  },
  PAYMENT_FAILED: {
    title: 'subscription:paymentError',
    text: 'subscription:thePaymentWasUnsuccessful',
    cancel: ['subscription:cancel', 'leave'],
  },
  TO_REGISTER: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:requiresAvtalegiroPayment',
    confirm: ['subscription:continue', 'settleAvtalegiro'],
    cancel: ['subscription:viewReceipt', 'closeNews'],
  },
  TO_SETTLE: {
    title: 'subscription:registerWithNetsToContinue',
    text: 'subscription:needsToBeRegisterAtNetsContactBank',
    confirm: ['subscription:okay', 'settleAvtalegiro'],
  },
  REGISTERED: {
    title: 'subscription:registrationSuccessful',
    text: 'subscription:successfullyRegisteredWithAvtalegiro',
    confirm: ['subscription:viewReceipt', 'closeNews'],
    cancel: ['subscription:exploreMore', 'leave'],
  },
  REGISTRATION_FAILED: {
    title: 'subscription:registrationError',
    text: 'subscription:registrationErrorInAvtalegiro',
    confirm: ['subscription:tryAgain', 'settleAvtalegiro'],
    cancel: ['subscription:cancel', 'leave'],
  },
};

type Props = Pick<ReturnType<typeof usePaymentResult>, 'isNewsOpen' | 'news' | Way>;

/** Says how the purchase went, and leads to what it still wants. */
export function ResultDialog({ isNewsOpen, news, ...ways }: Props) {
  const { t } = useTranslation();
  if (!news) return null;
  const { title, text, confirm, cancel } = contents[news];
  const buttons: ComponentProps<typeof MConfirmationModal> = {
    hideConfirmButton: !confirm,
    confirmText: confirm && t(confirm[0]),
    onConfirm: confirm && ways[confirm[1]],
    hideCancelButton: !cancel,
    cancelText: cancel && t(cancel[0]),
    onCancel: ways[cancel?.[1] ?? 'closeNews'],
  };
  return (
    <MConfirmationModal
      isOpenModal={isNewsOpen}
      title={t(title)}
      description={t(text)}
      descriptionTextType="secondaryMdRegular"
      {...buttons}
    />
  );
}
