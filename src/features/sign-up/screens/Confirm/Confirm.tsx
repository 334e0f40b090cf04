import { useState } from 'react';
import { useCoupon } from '@/features/commerce/useCoupon';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { getMessage } from '@/foundation/store/messageInfo/operations';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MTermsAndConditionsBar } from '@/ui-kit/agreements/MTermsAndConditionsBar/MTermsAndConditionsBar';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MCouponModal } from '@/ui-kit/dialogs/MCouponModal/MCouponModal';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MDiscountLink } from '@/ui-kit/receipts/MDiscountLink/MDiscountLink';
import { getTestID } from '@/ui-kit/util/a11y';
import { useClubText } from '../../useClubText';
import { OrderSummary } from './OrderSummary';
import { PaymentDialogs } from './PaymentDialogs';
import { PaymentSection } from './PaymentSection';
import { useConfirm } from './useConfirm';
import type { Joining } from './useMembershipCheckout';
import { useOrderSummary } from './useOrderSummary';

/** The last step: what is bought, how it is paid, and the terms that go with it. */
export function Confirm({ joining }: { joining: Joining }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const hasValueCards = useAppSelector((state) => state.customer.valueCards.length > 0);
  const mayUseCoupons = Boolean(useSetting('couponsEnabled', facilityId));
  const mayUseValueCards = Boolean(useSetting('payWithValueCardEnabled', facilityId));
  const areTermsAsked = Boolean(useSetting('showSubscriptionTerms', facilityId));
  const terms = useClubText(getMessage, 'subscriptionTerms', areTermsAsked ? facilityId : undefined);
  const [isAccepted, setIsAccepted] = useState(false);
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const { order, isLoading, load } = useOrderSummary();
  const { couponCode, openCouponModal, couponModal } = useCoupon(order?.id);
  const confirming = useConfirm(joining, areTermsAsked && !isAccepted);

  if (isLoading || confirming.isPreparing) return <LoadingCard text={t('subscription:loading')} />;
  if (!order) return <FailedCard onTryAgain={load} />;
  return (
    <>
      <PageForm showsVerticalScrollIndicator={false} testID={getTestID('subscription_confirm_scroll_view')}>
        <OrderSummary order={order} couponCode={couponCode} />
        <MDiscountLink
          valueCardEnabled={mayUseValueCards}
          valueCardBannerEnabled={mayUseValueCards && hasValueCards}
          couponCodeEnabled={mayUseCoupons}
          onPressValueCardAdd={() => navigate('ValueCard')}
          onPressCouponCodeAdd={openCouponModal}
        />
        <PaymentSection {...confirming} />
        {areTermsAsked ? (
          <MTermsAndConditionsBar
            title={t('subscription:readAndAcceptTerms')}
            checked={isAccepted}
            setChecked={setIsAccepted}
            onPressReadMore={() => {
              terms.ensure();
              setAreTermsOpen(true);
            }}
          />
        ) : null}
      </PageForm>
      <PageFooter>
        <MButton
          buttonType="large_contained"
          {...disabledWhile(confirming.isDisabled)}
          onPress={confirming.confirm}
          title={t('subscription:confirmUppercase')}
        />
      </PageFooter>
      <MCouponModal {...couponModal} />
      <MConsentModal isVisible={areTermsOpen} messageData={terms.texts} onBackdropPress={setAreTermsOpen} />
      <PaymentDialogs {...confirming} />
    </>
  );
}
