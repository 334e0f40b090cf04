/*
 * Builds the page where the member checks the order and pays for it. `useOrderSummary` supplies
 * the order, and `useConfirm` joins the checkout from the parent with the contract and the payer.
 * Its result is spread into `PaymentSection` and `PaymentDialogs`, so the fields, the dialogs and
 * the button all work from one state. A press on the button runs `confirmation.confirm`, which
 * checks the phone number before it starts the checkout. Whether the terms are accepted is kept
 * here and reaches `useConfirm` only as a boolean.
 */
import { useState } from 'react';
import { useCoupon } from '@/features/commerce/useCoupon';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { getMessage } from '@/foundation/store/messageInfo/operations';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MTermsAndConditionsBar } from '@/ui-kit/agreements/MTermsAndConditionsBar/MTermsAndConditionsBar';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MCouponModal } from '@/ui-kit/dialogs/MCouponModal/MCouponModal';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MDiscountLink } from '@/ui-kit/receipts/MDiscountLink/MDiscountLink';
import { getTestID } from '@/ui-kit/util/a11y';
import { useClubText } from '../../useClubText';
import { OrderSummary } from './OrderSummary';
import { PaymentDialogs } from './PaymentDialogs';
import { PaymentSection } from './PaymentSection';
import { useConfirm } from './useConfirm';
import type { MembershipCheckout } from './useMembershipCheckout';
import { useOrderSummary } from './useOrderSummary';

/** The last step: the order, the payment method and the terms. */
export function Confirm({ checkout }: { checkout: MembershipCheckout }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const hasValueCards = useAppSelector((state) => state.customer.valueCards.length > 0);
  const canUseCoupons = Boolean(useSetting('couponsEnabled', facilityId));
  const canUseValueCards = Boolean(useSetting('payWithValueCardEnabled', facilityId));
  const needsTerms = Boolean(useSetting('showSubscriptionTerms', facilityId));
  // Without required terms, the hook gets no facility. The texts are also asked for when the
  // member presses the link to read more.
  const terms = useClubText(getMessage, 'subscriptionTerms', needsTerms ? facilityId : undefined);
  // Kept apart from `areTermsOpen`: opening the text doesn't tick the box. Both start as false
  // when the page mounts, so the terms must be accepted again after the page has been closed.
  const [areTermsAccepted, setAreTermsAccepted] = useState(false);
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const { order, isLoading, load } = useOrderSummary();
  // The ID is undefined until the order has loaded. The hook still has to run on each render, so
  // it must stay above the early returns.
  const { couponCode, openCouponModal, couponModal } = useCoupon(order?.id);
  // The second argument blocks the button. With `needsTerms` false it is false, although
  // `areTermsAccepted` is still false. With `needsTerms` true it stays true until the box is
  // ticked.
  const confirmation = useConfirm(checkout, needsTerms && !areTermsAccepted);

  // Must come before the check for a missing order: the order is also null during the first load,
  // and the error card would show then. Waiting for `isPreparing` keeps the button off the page
  // until the attempt to create the contract has ended.
  if (isLoading || confirmation.isPreparing) return <LoadingCard text={t('subscription:loading')} />;
  // After a failed load, `useOrderSummary` returns a null order with `isLoading` false, which
  // leads here. The card's button runs the same load again.
  if (!order) return <LoadErrorCard onTryAgain={load} />;
  return (
    <>
      <PageScrollView showsVerticalScrollIndicator={false} testID={getTestID('subscription_confirm_scroll_view')}>
        <OrderSummary order={order} couponCode={couponCode} />
        <MDiscountLink
          valueCardEnabled={canUseValueCards}
          valueCardBannerEnabled={canUseValueCards && hasValueCards}
          couponCodeEnabled={canUseCoupons}
          onPressValueCardAdd={() => navigate('ValueCard')}
          onPressCouponCodeAdd={openCouponModal}
        />
        <PaymentSection {...confirmation} />
        {needsTerms ? (
          <MTermsAndConditionsBar
            title={t('subscription:readAndAcceptTerms')}
            checked={areTermsAccepted}
            setChecked={setAreTermsAccepted}
            onPressReadMore={() => {
              terms.loadIfMissing();
              setAreTermsOpen(true);
            }}
          />
        ) : null}
      </PageScrollView>
      <PageFooter>
        <MButton
          buttonType="large_contained"
          {...getDisabledProps(confirmation.isDisabled)}
          onPress={confirmation.confirm}
          title={t('subscription:confirmUppercase')}
        />
      </PageFooter>
      <MCouponModal {...couponModal} />
      <MConsentModal isVisible={areTermsOpen} messageData={terms.texts} onBackdropPress={setAreTermsOpen} />
      <PaymentDialogs {...confirmation} />
    </>
  );
}
