import { RECEIVER_TYPES } from '@/foundation/config/constants';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { MChooseReceiverModal } from '@/ui-kit/dialogs/MChooseReceiverModal/MChooseReceiverModal';
import { MGreetingMsgModal } from '@/ui-kit/dialogs/MGreetingMsgModal/MGreetingMsgModal';
import { MPersonalDataInput } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import { MValueCardAddedSuccessModal } from '../MValueCardAddedSuccessModal/MValueCardAddedSuccessModal';
import type { useValueCardPurchase } from './useValueCardPurchase';

const GREETING_LENGTH = 50;

/** Asks whom a value card is for before it goes into the cart. */
export function PurchaseDialogue({ purchase }: { purchase: ReturnType<typeof useValueCardPurchase> }) {
  const { step, close } = purchase;
  return (
    <>
      <GuestPrompt isOpen={step === 'GUEST'} onClose={() => close('GUEST')} />
      <MPersonalDataInput
        openPersonalDataInputModal={step === 'RECIPIENT'}
        personalData={purchase.profile ?? {}}
        personalDetailsForValueCards={purchase.recipient}
        setOpenPersonalDataInputModal={() => close('RECIPIENT')}
        setPersonalDetailsForValueCards={purchase.takeRecipient}
        setSelectedValueCard={() => close('RECIPIENT')}
      />
      <MChooseReceiverModal
        disabled={purchase.isAdding}
        onPressBackReceiverModal={purchase.askRecipient}
        openChooseReceiverModal={step === 'RECEIVER'}
        setOpenChooseReceiverModal={() => close('RECEIVER')}
        setReceiverForValueCards={(choice) => {
          if (choice?.receiver === RECEIVER_TYPES.mySelf) void purchase.keep();
          if (choice?.receiver === RECEIVER_TYPES.somebodyElse) purchase.askGreeting();
        }}
      />
      <MGreetingMsgModal
        key={purchase.giftNumber}
        characterLimit={GREETING_LENGTH}
        disabled={purchase.isAdding}
        onPressBackGreetingsModal={purchase.askReceiver}
        openGreetingMsgModal={step === 'GREETING'}
        setGreetingsMsg={purchase.takeGreeting}
        setOpenGreetingMsgModal={() => close('GREETING')}
        setProceedStatus={purchase.give}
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
