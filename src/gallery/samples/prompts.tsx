/*
 * Collects preview entries for dialogs, each of which stays closed until its button is pressed.
 * Every entry is made by opened, which wraps a render function in OpenedByButton; that component
 * passes the function the open state and a close callback. The entries hand these on to whatever
 * props the dialog uses for visibility and for its answers. Answers therefore mostly just close
 * the dialog, and nothing entered in one is kept.
 */
import type { ReactNode } from 'react';
import { InstallationChangeModal } from '@/foundation/config/enums';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MEmptyCartModal } from '@/ui-kit/dialogs/MEmptyCartModal/MEmptyCartModal';
import { MGetNotifiedModal } from '@/ui-kit/dialogs/MGetNotifiedModal/MGetNotifiedModal';
import { MGreetingMsgModal } from '@/ui-kit/dialogs/MGreetingMsgModal/MGreetingMsgModal';
import { MGroupActivityAddedSuccessModal } from '@/ui-kit/dialogs/MGroupActivityAddedSuccessModal/MGroupActivityAddedSuccessModal';
import { MGuestLoginModal } from '@/ui-kit/dialogs/MGuestLoginModal/MGuestLoginModal';
import { MInstallationChangeModals } from '@/ui-kit/dialogs/MInstallationChangeModals/MInstallationChangeModals';
import { MMessageModal } from '@/ui-kit/dialogs/MMessageModal/MMessageModal';
import { MPaymentCertificateMessageModal } from '@/ui-kit/dialogs/MPaymentCertificateMessageModal/MPaymentCertificateMessageModal';
import { MPaymentSucceededModal } from '@/ui-kit/dialogs/MPaymentSucceededModal/MPaymentSucceededModal';
import { MPersonalDataInput } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

/**
 * Fills required callbacks that deliver a value nobody here uses, such as the greeting text or the
 * chosen value card. Dialogs are closed through close instead, so passing press to a prop that
 * should dismiss one would leave it open.
 */
const press = () => undefined;
/**
 * Builds one entry from a title and a render function. The title serves twice, as the heading of
 * the entry and as the text on the button. The render function must pass isOpen on to the dialog
 * and connect close to at least one answer, or the dialog could not be shown or dismissed.
 */
const opened = (title: string, draw: (isOpen: boolean, close: () => void) => ReactNode) => ({
  title,
  // draw is handed over as the child itself, uncalled, so that OpenedByButton can call it with its
  // current state. This Draw is created once per entry while the module loads. Calling opened
  // during a render would make a new component type each time, and React would remount it and lose
  // the open state.
  Draw: () => <OpenedByButton title={title}>{draw}</OpenedByButton>,
});

/**
 * One opening paragraph plus eight repeats makes nine, long enough to try out scrolling in the
 * consent dialog. The repeated paragraph also carries bold markup, so inline tags are covered as
 * well.
 */
const body = `<p>We store your name, your visits and your payments, so that we can run the club.</p>${'<p>You can ask us at any time what we know of you, and have it <b>corrected or deleted</b>.</p>'.repeat(8)}`;
const consent = { title: 'Personal data', body };

/**
 * Most dialogs take isOpen as a boolean, but MInstallationChangeModals is steered by an enum, so
 * there the boolean is turned into one case or NONE. MConsentModal appears in both its forms:
 * consentData with two answers, and a title with messageData that can only be dismissed through
 * the backdrop. close also fills setter props such as setOpenCardAddedSuccessModal; it is typed
 * without parameters, which TypeScript accepts where a callback would receive a value. The
 * recipient's email has no dot after the @, which gives the form an incomplete address to deal
 * with.
 */
export const samples: Samples = {
  MConsentModal: [
    opened('Consent to answer', (isOpen, close) => (
      <MConsentModal
        isVisible={isOpen}
        consentData={consent}
        onBackdropPress={close}
        onPressAgree={close}
        onPressDonTAgree={close}
      />
    )),
    opened('Terms to read', (isOpen, close) => (
      <MConsentModal
        isVisible={isOpen}
        title="Terms for memberships and everything that belongs to them at our clubs"
        messageData={[{ title: 'Terms', body: '<p>Short terms.</p>' }]}
        onBackdropPress={close}
      />
    )),
  ],
  MMessageModal: [
    opened('Message', (isOpen, close) => (
      <MMessageModal
        isOpenModal={isOpen}
        title="Invalid provider code"
        description="The link is invalid. Please contact your provider."
        onCancel={close}
        isThemeAvailable
      />
    )),
  ],
  MInstallationChangeModals: [
    opened('Unknown club', (isOpen, close) => (
      <MInstallationChangeModals
        openedModal={isOpen ? InstallationChangeModal.WRONG_PROVIDER_CODE : InstallationChangeModal.NONE}
        onCancel={close}
        onChangeInstallation={close}
      />
    )),
    opened('Club in use', (isOpen, close) => (
      <MInstallationChangeModals
        openedModal={isOpen ? InstallationChangeModal.SAME_INSTALLATION : InstallationChangeModal.NONE}
        onCancel={close}
        onChangeInstallation={close}
        currentApp="Kobalune"
        isThemeAvailable
      />
    )),
    opened('Another club', (isOpen, close) => (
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
  MPaymentCertificateMessageModal: [
    opened('Certificate', (isOpen, close) => (
      <MPaymentCertificateMessageModal
        isOpenModal={isOpen}
        title="PAYMENT CERTIFICATE"
        description="Your payment certificate has been sent to anna.lindqvist@otter.test"
        onCancel={close}
      />
    )),
  ],
  MEmptyCartModal: [opened('Empty cart', (isOpen, close) => <MEmptyCartModal isOpenModal={isOpen} onCancel={close} />)],
  MGetNotifiedModal: [
    opened('Notifications', (isOpen, close) => (
      <MGetNotifiedModal isOpenModal={isOpen} name="“Kobalune”" onConfirm={close} onCloseModal={close} />
    )),
  ],
  MGreetingMsgModal: [
    opened('Greeting', (isOpen, close) => (
      <MGreetingMsgModal
        openGreetingMsgModal={isOpen}
        characterLimit={50}
        setOpenGreetingMsgModal={close}
        setGreetingsMsg={press}
        onPressBackGreetingsModal={close}
        setProceedStatus={close}
      />
    )),
  ],
  MGroupActivityAddedSuccessModal: [
    opened('Class in the cart', (isOpen, close) => (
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
    opened('Guest', (isOpen, close) => (
      <MGuestLoginModal
        isOpenModal={isOpen}
        title="BECOME A PART OF OUR COMMUNITY TO EXPLORE MORE"
        description="Join us or Login to continue"
        onPressCancel={close}
      />
    )),
    opened('Guest, as it comes', (isOpen, close) => <MGuestLoginModal isOpenModal={isOpen} onPressCancel={close} />),
  ],
  MPaymentSucceededModal: [
    opened('Paid', (isOpen, close) => <MPaymentSucceededModal isOpenModal={isOpen} onCloseModal={close} />),
    opened('Paid, two answers', (isOpen, close) => (
      <MPaymentSucceededModal
        isOpenModal={isOpen}
        onCloseModal={close}
        hideNegativeButton={false}
        negativeButtonLabel="Book another class"
      />
    )),
  ],
  MPersonalDataInputModal: [
    opened('Recipient', (isOpen, close) => (
      <MPersonalDataInput
        openPersonalDataInputModal={isOpen}
        setOpenPersonalDataInputModal={close}
        personalData={{ firstName: 'Anna', lastName: 'Lindqvist', email: 'anna@otter' }}
        personalDetailsForValueCards={null}
        setPersonalDetailsForValueCards={press}
        setSelectedValueCard={press}
      />
    )),
  ],
};
