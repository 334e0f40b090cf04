import { createANewOrderWithNoShowFeeProduct } from '@/features/commerce/store/orders/cartOperations';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** The facility of the class. Its settings say whether the member can pay the fee in the app. */
  businessUnitId?: number;
  /** The facility that gets the fee, by default the facility of the class. */
  feeBusinessUnitId?: number;
};

/** Tells members that they can't book because they have missed too many classes, and offers to lift the block for a
 * fee. */
export function NoShowFeePrompt({ isOpen, onClose, businessUnitId, feeBusinessUnitId = businessUnitId }: Props) {
  const { t } = useTranslation('groupActivityDetailsPage');
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const feeProduct = useAppSelector(
    (state) => state.businessUnits.businessUnits?.find(({ id }) => id === feeBusinessUnitId)?.releaseSuspensionProduct,
  );
  const canPay = Boolean(useSetting('allowReleaseSuspension', businessUnitId));
  const payFee = () => {
    onClose();
    void dispatch(createANewOrderWithNoShowFeeProduct(customerId ?? 0, feeBusinessUnitId ?? 0, feeProduct?.id ?? 0));
    navigate('NoShowFeeOrderConfirm');
    void trackEvent('Confirm paying no show fee', 'Classes', 'Click');
  };
  const decline = () => {
    onClose();
    void trackEvent('Cancel paying no show fee', 'Classes', 'Click');
  };
  return (
    <MConfirmationModal
      isOpenModal={isOpen}
      title={t('bookingFailed').toUpperCase()}
      description={t('tooManyNoShowsError')}
      descriptionTextType="secondaryMdRegular"
      confirmText={t('enableBooking')}
      hideConfirmButton={!canPay}
      cancelText={t('ignoreEnableBooking')}
      onConfirm={payFee}
      onCancel={decline}
    />
  );
}
