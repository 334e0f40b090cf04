/*
 * Asks for confirmation with one or two texts and two buttons. The caller owns the open state, the
 * cancellation and its progress, and the dialog itself only decides from the type whether the
 * first text is shown. Agreeing calls the cancel callback and nothing else, so the dialog stays
 * open until the caller closes it.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';
import { getTestID } from '@/ui-kit/util/a11y';
import type { ServiceCancelType } from '../../rules/getServiceCancelType';
import { dialogPanelStyle } from '../dialogPanel';

type Props = {
  cancellationModalOpen: boolean;
  /**
   * Called with false when the frame asks to close. The button for "no" calls closeCancelModal
   * instead, so both paths must lead to a closed dialog.
   */
  setCancellationModalOpen: (isOpen: boolean) => void;
  /** Asks whether to cancel a paid booking. Hidden for unpaid bookings. */
  primaryText: string;
  /**
   * Shown for all types, and the only text for unpaid bookings, so it must make sense alone.
   */
  secondaryText: string;
  cancelService: () => void;
  closeCancelModal: () => void;
  cancelServiceType: ServiceCancelType;
  /**
   * Disables the button that agrees, so that a second press can't start another cancellation
   * meanwhile. The other button stays enabled.
   */
  isServiceCancelling: boolean;
};

/** Asks the member to confirm the cancellation of a booked service. */
export function MServiceCancellationModal({
  cancellationModalOpen,
  setCancellationModalOpen,
  primaryText,
  secondaryText,
  cancelService,
  closeCancelModal,
  cancelServiceType,
  isServiceCancelling,
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const title = t('infoPage:bookingCancellation');
  // Every other type counts as paid, so a newly added type would show the primary text too.
  const isPaid = cancelServiceType !== 'CANCEL'; // only unpaid bookings have this type
  return (
    <DialogFrame
      accessibilityLabel={title}
      isOpen={cancellationModalOpen}
      onRequestClose={() => setCancellationModalOpen(false)}
      panelStyle={dialogPanelStyle}
      testID={getTestID('service_cancellation_modal')}
    >
      <DialogTitle title={title.toUpperCase()} />
      {isPaid ? <DialogText type="secondaryLgRegular" title={primaryText} /> : null}
      <DialogText marginBottom={30} title={secondaryText} />
      <MButton
        buttonType="large_contained"
        btnBorderColor={primary[200]}
        disabled={isServiceCancelling}
        title={t('profilePage:iAgree')}
        onPress={cancelService}
      />
      <MButton
        buttonType="large_outlined"
        btnBorderColor={primary[200]}
        title={t('common:no')}
        onPress={closeCancelModal}
      />
    </DialogFrame>
  );
}
