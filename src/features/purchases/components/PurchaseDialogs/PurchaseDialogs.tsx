/*
 * Connects the state of `useValueCardPurchase` to five dialogs, without keeping any state of its
 * own. The usual path is recipient, receiver, an optional greeting, then the confirmation. All
 * dialogs stay mounted, and the hook's `step` decides which one is open.
 */
import { RECEIVER_TYPES } from '@/foundation/config/constants';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { MChooseReceiverModal } from '@/ui-kit/dialogs/MChooseReceiverModal/MChooseReceiverModal';
import { MGreetingMsgModal } from '@/ui-kit/dialogs/MGreetingMsgModal/MGreetingMsgModal';
import { MPersonalDataInput } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import { MValueCardAddedSuccessModal } from '../MValueCardAddedSuccessModal/MValueCardAddedSuccessModal';
import type { useValueCardPurchase } from './useValueCardPurchase';

/**
 * Passed to the greeting dialog, which has to apply it: `setGreeting` in the hook stores the text
 * it gets without measuring it.
 */
const MAX_GREETING_LENGTH = 50;

/** The dialogs that open when a member or guest selects a value card in the shop. They ask who the card is for, add the
 * card to the cart and confirm this. */
export function PurchaseDialogs({ purchase }: { purchase: ReturnType<typeof useValueCardPurchase> }) {
  // Each dialog closes under its own step name. If `submitRecipient` has already moved on to
  // RECEIVER, a later `close('RECIPIENT')` leaves RECEIVER open.
  const { step, close } = purchase;
  return (
    <>
      <GuestPrompt isOpen={step === 'GUEST'} onClose={() => close('GUEST')} />
      <MPersonalDataInput
        openPersonalDataInputModal={step === 'RECIPIENT'}
        personalData={purchase.profile ?? {}}
        personalDetailsForValueCards={purchase.recipient}
        setOpenPersonalDataInputModal={() => close('RECIPIENT')}
        setPersonalDetailsForValueCards={purchase.submitRecipient}
        setSelectedValueCard={() => close('RECIPIENT')}
      />
      <MChooseReceiverModal
        disabled={purchase.isAdding}
        onPressBackReceiverModal={purchase.openRecipientDialog}
        openChooseReceiverModal={step === 'RECEIVER'}
        setOpenChooseReceiverModal={() => close('RECEIVER')}
        setReceiverForValueCards={(choice) => {
          // An empty choice matches neither condition, so nothing happens. For the buyer, the
          // request starts right here, without a greeting.
          if (choice?.receiver === RECEIVER_TYPES.mySelf) void purchase.addForBuyer();
          // Nothing is added yet for somebody else; that waits until the greeting dialog calls
          // `addAsGift`.
          if (choice?.receiver === RECEIVER_TYPES.somebodyElse) purchase.openGreetingDialog();
        }}
      />
      <MGreetingMsgModal
        key={purchase.greetingDialogKey}
        characterLimit={MAX_GREETING_LENGTH}
        disabled={purchase.isAdding}
        onPressBackGreetingsModal={purchase.openReceiverDialog}
        openGreetingMsgModal={step === 'GREETING'}
        setGreetingsMsg={purchase.setGreeting}
        setOpenGreetingMsgModal={() => close('GREETING')}
        setProceedStatus={purchase.addAsGift}
      />
      <MValueCardAddedSuccessModal
        goToCart={purchase.goToCart}
        isOpen={step === 'ADDED'}
        itemsCount={purchase.itemsCount}
        onClose={() => close('ADDED')}
      />
    </>
  );
}
