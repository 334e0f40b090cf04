import type { ComponentProps } from 'react';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MConfirmInstallationChangeModal } from '@/ui-kit/dialogs/MConfirmInstallationChangeModal/MConfirmInstallationChangeModal';
import { MCustomModalWrapper } from '@/ui-kit/dialogs/MCustomModalWrapper/MCustomModalWrapper';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Sample, Samples } from '../types';
import { Interrupted } from './Interrupted';
import { OpenedByButton } from './OpenedByButton';

const longText = Array.from(
  { length: 12 },
  () => 'You can cancel a class free of charge until four hours before it starts.',
).join(' ');

const confirmation = (title: string, props: ComponentProps<typeof MConfirmationModal>) => ({
  title,
  Draw: () => (
    <OpenedByButton title={title}>
      {(isOpen, close) => <MConfirmationModal isOpenModal={isOpen} onConfirm={close} onCancel={close} {...props} />}
    </OpenedByButton>
  ),
});

const changeOfClub: Sample[] = [
  {
    title: 'before a club is chosen',
    Draw: () => (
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

export const samples: Samples = {
  MConfirmationModal: [
    confirmation('Log out', { addQuestionMarkToDescription: true }),
    confirmation('Long terms', { title: 'Booking terms', description: longText, maxHeight: true, providerLogo: true }),
    confirmation('Rich terms', {
      title: 'Booking terms',
      html: true,
      description: `<h3>Cancelling</h3><p>${longText}</p><ul><li>Bring a <b>towel</b></li><li><a href="https://example.com">Read more</a></li></ul>`,
    }),
    confirmation('One answer', { title: 'Done', description: 'Your account is deleted.', hideCancelButton: true }),
    confirmation('No answer yet', { confirmDisabled: true, cancelDisabled: true }),
    {
      title: 'Interrupted by the no-internet screen',
      Draw: () => (
        <OpenedByButton title="Interrupted">
          {(isOpen, close) => (
            <Interrupted key={String(isOpen)}>
              <MConfirmationModal isOpenModal={isOpen} onCancel={close} />
            </Interrupted>
          )}
        </OpenedByButton>
      ),
    },
  ],
  MConfirmInstallationChangeModal: changeOfClub,
  MFacilitySelectionModal: changeOfClub,
  MCustomModalWrapper: [
    {
      title: 'with a text of its caller',
      Draw: () => (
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
};
