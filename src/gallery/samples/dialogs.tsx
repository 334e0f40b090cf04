/*
 * Shows the dialogs, each behind a button, so that opening and closing can be tried as well as the
 * look. OpenedByButton holds the open state and passes it, with a close function, to its child
 * function, which maps the two onto whatever props the dialog has for them. Small factories wrap
 * this pattern for the dialogs with several variants. Answers mostly just close the dialog, and
 * values that a dialog reports are dropped. The blur view and the toasts are drawn directly,
 * without a button.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { InstallationChangeModal } from '@/foundation/config/enums';
import { BottomSheet } from '@/ui-kit/dialogs/BottomSheet/BottomSheet';
import { DialogButton } from '@/ui-kit/dialogs/DialogFrame/DialogButton';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { MBluetoothEnableModal } from '@/ui-kit/dialogs/MBluetoothEnableModal/MBluetoothEnableModal';
import { MBlurView } from '@/ui-kit/dialogs/MBlurView/MBlurView';
import { MChooseReceiverModal } from '@/ui-kit/dialogs/MChooseReceiverModal/MChooseReceiverModal';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MConfirmInstallationChangeModal } from '@/ui-kit/dialogs/MConfirmInstallationChangeModal/MConfirmInstallationChangeModal';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MCouponModal } from '@/ui-kit/dialogs/MCouponModal/MCouponModal';
import { MCustomModalWrapper } from '@/ui-kit/dialogs/MCustomModalWrapper/MCustomModalWrapper';
import { MEmptyCartModal } from '@/ui-kit/dialogs/MEmptyCartModal/MEmptyCartModal';
import { MGetNotifiedModal } from '@/ui-kit/dialogs/MGetNotifiedModal/MGetNotifiedModal';
import { MGreetingMsgModal } from '@/ui-kit/dialogs/MGreetingMsgModal/MGreetingMsgModal';
import { MGroupActivityAddedSuccessModal } from '@/ui-kit/dialogs/MGroupActivityAddedSuccessModal/MGroupActivityAddedSuccessModal';
import { MGuestLoginModal } from '@/ui-kit/dialogs/MGuestLoginModal/MGuestLoginModal';
import { MInstallationChangeModals } from '@/ui-kit/dialogs/MInstallationChangeModals/MInstallationChangeModals';
import { MMessageModal } from '@/ui-kit/dialogs/MMessageModal/MMessageModal';
import { MPaymentCertificateMessageModal } from '@/ui-kit/dialogs/MPaymentCertificateMessageModal/MPaymentCertificateMessageModal';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import { MPaymentSucceededModal } from '@/ui-kit/dialogs/MPaymentSucceededModal/MPaymentSucceededModal';
import { MPersonalDataInput } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import { MToastMessage } from '@/ui-kit/dialogs/MToastMessage/MToastMessage';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Sample, Samples } from '../types';
import { BrieflyOffline } from './BrieflyOffline';
import { OpenedByButton } from './OpenedByButton';

/**
 * Stands in for callbacks whose result an entry does not keep. It returns undefined and leaves the
 * dialog as it is, whereas passing close would shut it.
 */
const noop = () => undefined;

/**
 * Twelve copies of a 72-character sentence joined by single spaces give 875 characters, for trying
 * out how a dialog handles a text that is long for its box.
 */
const longText = Array.from(
  { length: 12 },
  () => 'You can cancel a class free of charge until four hours before it starts.',
).join(' ');

/**
 * The title names the entry and its button, not the dialog: a dialog heading has to come through
 * props, as in “Long terms”. “Log out” gives none and so shows what the dialog does without one.
 * Props are spread last and can replace the open flag or the handlers; an entry that does so takes
 * over closing the dialog too.
 */
const confirmationSample = (title: string, props: ComponentProps<typeof MConfirmationModal>) => ({
  title,
  Preview: () => (
    <OpenedByButton title={title}>
      {(isOpen, close) => <MConfirmationModal isOpenModal={isOpen} onConfirm={close} onCancel={close} {...props} />}
    </OpenedByButton>
  ),
});

/**
 * Listed under two names in samples, so a change here shows in both places. Confirming and
 * cancelling both simply close the dialog.
 */
const clubChangeSamples: Sample[] = [
  {
    title: 'before a club is chosen',
    Preview: () => (
      <OpenedByButton title="Change club">
        {(isOpen, close) => (
          <MConfirmInstallationChangeModal
            isOpenModal={isOpen}
            currentApp="Kobalune"
            newApp="Nordic Training"
            onConfirm={close}
            onCancel={close}
          />
        )}
      </OpenedByButton>
    ),
  },
];

/**
 * Props may be left out, in which case the dialog gets just the open flag and its two handlers.
 * Retrying only closes the dialog; nothing is paid again. As they are spread last, props such as
 * enableRetry add to these or replace them.
 */
const paymentErrorSample = (title: string, props: ComponentProps<typeof MPaymentErrorModal> = {}) => ({
  title,
  Preview: () => (
    <OpenedByButton title={title}>
      {(isOpen, close) => (
        <MPaymentErrorModal isOpenModal={isOpen} onPressRetry={close} onCloseModal={close} {...props} />
      )}
    </OpenedByButton>
  ),
});

/**
 * Shortest way to add an entry when the button can bear the entry's own title. The render function
 * is passed on unchanged as the child of OpenedByButton, so it has to use the isOpen it receives:
 * a dialog drawn with a constant true would not follow the button.
 */
const dialogSample = (title: string, renderDialog: (isOpen: boolean, close: () => void) => ReactNode) => ({
  title,
  Preview: () => <OpenedByButton title={title}>{renderDialog}</OpenedByButton>,
});

/**
 * One opening paragraph and eight repeats make nine, so the consent has a long body with inline
 * markup. It is joined without separators, since the paragraph tags already part the text.
 */
const body = `<p>We store your name, your visits and your payments, so that we can run the club.</p>${'<p>You can ask us at any time what we know of you, and have it <b>corrected or deleted</b>.</p>'.repeat(8)}`;

/**
 * Kept outside the render function, so the dialog receives the same object at each render.
 */
const consentData = { title: 'Personal data', body };

/**
 * The setter for the open state is close, so any value the dialog passes to it closes the dialog.
 * The other setters do nothing: the details start as null and remain null, whatever is entered.
 * The same list serves two names in samples.
 */
const recipientSamples: Sample[] = [
  dialogSample('Recipient', (isOpen, close) => (
    <MPersonalDataInput
      openPersonalDataInputModal={isOpen}
      setOpenPersonalDataInputModal={close}
      personalData={{ firstName: 'Anna', lastName: 'Lindqvist', email: 'anna@otter' }}
      personalDetailsForValueCards={null}
      setPersonalDetailsForValueCards={noop}
      setSelectedValueCard={noop}
    />
  )),
];

/**
 * The keys are component names, and each holds a list, even for a single entry. Where a dialog
 * wants something other than a boolean, the entry translates: MInstallationChangeModals takes an
 * enum, so isOpen true becomes for instance SAME_INSTALLATION and false becomes NONE. Forgetting
 * the NONE branch would leave the dialog open after close.
 */
export const samples: Samples = {
  BottomSheet: [
    dialogSample('A sheet', (isOpen, close) => (
      <BottomSheet isOpen={isOpen} onRequestClose={close} accessibilityLabel="Opening hours">
        <DialogTitle title="Opening hours" />
        <DialogText title="Every day from six to ten" />
      </BottomSheet>
    )),
  ],
  DialogFrame: [
    dialogSample('A dialog of one’s own', (isOpen, close) => (
      <DialogFrame isOpen={isOpen} onRequestClose={close} accessibilityLabel="Leave the queue?">
        <DialogTitle title="Leave the queue?" />
        <DialogText title="Your place goes to the next member." />
        <DialogButton variant="contained" title="Leave" onPress={close} />
      </DialogFrame>
    )),
  ],
  GuestPrompt: [dialogSample('For members only', (isOpen, close) => <GuestPrompt isOpen={isOpen} onClose={close} />)],
  MBluetoothEnableModal: [
    {
      title: 'asks',
      // Both answers lead to close, so enabling has no effect on the device's Bluetooth.
      Preview: () => (
        <OpenedByButton title="Bluetooth">
          {(isOpen, close) => (
            <MBluetoothEnableModal openBTEnableModal={isOpen} onClose={close} enableBluetooth={close} />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MBlurView: [
    {
      title: 'as behind dialogs, and as behind sheets',
      // The empty object shows the defaults, the second sets blur and opacity itself. Objects
      // cannot be keys, so their JSON is used, and it differs between the two. The text is drawn
      // before the blur, which puts the blur on top where they overlap. Equal flex values split
      // the row into halves with a gap of 8.
      Preview: () => (
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {[{}, { blurAmount: 10, opacity: 1 }].map((props) => (
            <View key={JSON.stringify(props)} style={{ flex: 1, height: 80, justifyContent: 'center' }}>
              <MText type="primaryLgBold" color="#1AAE9F" title="Yoga på Söder" />
              <MBlurView {...props} />
            </View>
          ))}
        </View>
      ),
    },
  ],
  MChooseReceiverModal: [
    {
      title: 'asks who gets the card',
      // Choosing a receiver and going back end the same way here. The choice is passed to close
      // and not stored, so the next opening starts without one from this entry.
      Preview: () => (
        <OpenedByButton title="Choose">
          {(isOpen, close) => (
            <MChooseReceiverModal
              openChooseReceiverModal={isOpen}
              setOpenChooseReceiverModal={close}
              setReceiverForValueCards={close}
              onPressBackReceiverModal={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MConfirmInstallationChangeModal: clubChangeSamples,
  MConfirmationModal: [
    confirmationSample('Log out', { addQuestionMarkToDescription: true }),
    confirmationSample('Long terms', {
      title: 'Booking terms',
      description: longText,
      maxHeight: true,
      providerLogo: true,
    }),
    confirmationSample('Rich terms', {
      title: 'Booking terms',
      html: true,
      description: `<h3>Cancelling</h3><p>${longText}</p><ul><li>Bring a <b>towel</b></li><li><a href="https://example.com">Read more</a></li></ul>`,
    }),
    confirmationSample('One answer', {
      title: 'Done',
      description: 'Your account is deleted.',
      hideCancelButton: true,
    }),
    confirmationSample('No answer yet', { confirmDisabled: true, cancelDisabled: true }),
    {
      title: 'Interrupted by the no-internet screen',
      // The key turns from “false” to “true” on opening and back on closing. Each change makes
      // React discard BrieflyOffline with the dialog inside it and mount them afresh, so every
      // opening begins with new state. Without the key, state left from the first opening would
      // carry over to the next.
      Preview: () => (
        <OpenedByButton title="Interrupted">
          {(isOpen, close) => (
            <BrieflyOffline key={String(isOpen)}>
              <MConfirmationModal isOpenModal={isOpen} onCancel={close} />
            </BrieflyOffline>
          )}
        </OpenedByButton>
      ),
    },
  ],
  MConsentModal: [
    dialogSample('Consent to answer', (isOpen, close) => (
      <MConsentModal
        isVisible={isOpen}
        consentData={consentData}
        onBackdropPress={close}
        onPressAgree={close}
        onPressDonTAgree={close}
      />
    )),
    dialogSample('Terms to read', (isOpen, close) => (
      <MConsentModal
        isVisible={isOpen}
        title="Terms for memberships and everything that belongs to them at our clubs"
        messageData={[{ title: 'Terms', body: '<p>Short terms.</p>' }]}
        onBackdropPress={close}
      />
    )),
  ],
  MCouponModal: [
    {
      title: 'a refused code',
      // Adding does nothing and the error text is constant, so the dialog stays open in its
      // refused state however often the code is sent. Only onCloseModal ends it. The typed code is
      // not kept by this entry either, as setCouponCode is the empty function.
      Preview: () => (
        <OpenedByButton title="Add a coupon">
          {(isOpen, close) => (
            <MCouponModal
              isOpenModal={isOpen}
              onAdd={noop}
              onCloseModal={close}
              setCouponCode={noop}
              couponCodeDisplayError="Coupon code not found."
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MCustomModalWrapper: [
    {
      title: 'with a text of its caller',
      // The wrapper gets its content as children, and the text here is not a dialog title; the
      // accessibilityLabel is passed separately to give the dialog a name.
      Preview: () => (
        <OpenedByButton title="Any dialog">
          {(isOpen, close) => (
            <MCustomModalWrapper accessibilityLabel="Cart" isOpenModal={isOpen} onCancel={close}>
              <MText type="secondaryBaseRegular" color="#FFFFFF" title="There are no items in your cart" />
            </MCustomModalWrapper>
          )}
        </OpenedByButton>
      ),
    },
  ],
  MEmptyCartModal: [
    dialogSample('Empty cart', (isOpen, close) => <MEmptyCartModal isOpenModal={isOpen} onCancel={close} />),
  ],
  MFacilitySelectionModal: clubChangeSamples,
  MGetNotifiedModal: [
    dialogSample('Notifications', (isOpen, close) => (
      <MGetNotifiedModal isOpenModal={isOpen} name="“Kobalune”" onConfirm={close} onCloseModal={close} />
    )),
  ],
  MGreetingMsgModal: [
    dialogSample('Greeting', (isOpen, close) => (
      <MGreetingMsgModal
        openGreetingMsgModal={isOpen}
        characterLimit={50}
        setOpenGreetingMsgModal={close}
        setGreetingsMsg={noop}
        onPressBackGreetingsModal={close}
        setProceedStatus={close}
      />
    )),
  ],
  MGroupActivityAddedSuccessModal: [
    dialogSample('Class in the cart', (isOpen, close) => (
      <MGroupActivityAddedSuccessModal
        openSuccessModal={isOpen}
        setOpenCardAddedSuccessModal={close}
        bookMore={close}
        goToCart={close}
        itemCount={2}
      />
    )),
  ],
  MGuestLoginModal: [
    dialogSample('Guest', (isOpen, close) => (
      <MGuestLoginModal
        isOpenModal={isOpen}
        title="BECOME A PART OF OUR COMMUNITY TO EXPLORE MORE"
        description="Join us or Login to continue"
        onPressCancel={close}
      />
    )),
    dialogSample('Guest, as it comes', (isOpen, close) => (
      <MGuestLoginModal isOpenModal={isOpen} onPressCancel={close} />
    )),
  ],
  MInstallationChangeModals: [
    dialogSample('Unknown club', (isOpen, close) => (
      <MInstallationChangeModals
        openedModal={isOpen ? InstallationChangeModal.WRONG_PROVIDER_CODE : InstallationChangeModal.NONE}
        onCancel={close}
        onChangeInstallation={close}
      />
    )),
    dialogSample('Club in use', (isOpen, close) => (
      <MInstallationChangeModals
        openedModal={isOpen ? InstallationChangeModal.SAME_INSTALLATION : InstallationChangeModal.NONE}
        onCancel={close}
        onChangeInstallation={close}
        currentApp="Kobalune"
        isThemeAvailable
      />
    )),
    dialogSample('Another club', (isOpen, close) => (
      <MInstallationChangeModals
        openedModal={isOpen ? InstallationChangeModal.CHANGE_INSTALLATION : InstallationChangeModal.NONE}
        onCancel={close}
        onChangeInstallation={close}
        currentApp="Kobalune"
        newApp="Otterhallen"
        isThemeAvailable
      />
    )),
  ],
  MMessageModal: [
    dialogSample('Message', (isOpen, close) => (
      <MMessageModal
        isOpenModal={isOpen}
        title="Invalid provider code"
        description="The link is invalid. Please contact your provider."
        onCancel={close}
        isThemeAvailable
      />
    )),
  ],
  MPaymentCertificateMessageModal: [
    dialogSample('Certificate', (isOpen, close) => (
      <MPaymentCertificateMessageModal
        isOpenModal={isOpen}
        title="PAYMENT CERTIFICATE"
        description="Your payment certificate has been sent to anna.lindqvist@otter.test"
        onCancel={close}
      />
    )),
  ],
  MPaymentErrorModal: [
    paymentErrorSample('Payment failed'),
    paymentErrorSample('Without another try', { enableRetry: false }),
  ],
  MPaymentSucceededModal: [
    dialogSample('Paid', (isOpen, close) => <MPaymentSucceededModal isOpenModal={isOpen} onCloseModal={close} />),
    dialogSample('Paid, two answers', (isOpen, close) => (
      <MPaymentSucceededModal
        isOpenModal={isOpen}
        onCloseModal={close}
        hideNegativeButton={false}
        negativeButtonLabel="Book another class"
      />
    )),
  ],
  MPersonalDataInput: recipientSamples,
  MPersonalDataInputModal: recipientSamples,
  MToastMessage: [
    {
      title: 'each type, and none',
      // The const assertion keeps the literal names; without it they would widen to string and no
      // longer fit a prop of fixed types. The last element is undefined, to show a toast without a
      // type, and String turns it into the usable key “undefined”. Only the error has a long
      // message. Closing does nothing, so this entry keeps all the toasts in place.
      Preview: () => (
        <View style={{ alignItems: 'center' }}>
          {(['error', 'success', 'warning', 'information', undefined] as const).map((type) => (
            <MToastMessage
              key={String(type)}
              type={type}
              message={type === 'error' ? 'Your booking could not be cancelled. Please try again later.' : 'Saved'}
              containerStyle={{}}
              onClose={noop}
            />
          ))}
        </View>
      ),
    },
  ],
};
