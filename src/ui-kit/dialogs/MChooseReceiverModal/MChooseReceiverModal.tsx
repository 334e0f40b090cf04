/*
 * Lets the buyer pick a receiver with radio buttons. The choice is kept in local state and reaches
 * the caller only when the done button is pressed. Closing the dialog reports null instead and
 * asks the caller to hide it, while the done and back buttons leave hiding it to their callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RECEIVER_TYPES } from '@/foundation/config/constants';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MRadioButtonGroup } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogTitle } from '../DialogFrame/DialogTexts';

/**
 * The union of the values in `RECEIVER_TYPES`. A value added there is valid here at once, but has
 * no radio button until `options` lists it.
 */
type Receiver = (typeof RECEIVER_TYPES)[keyof typeof RECEIVER_TYPES];
type Props = {
  openChooseReceiverModal: boolean;
  setOpenChooseReceiverModal: (isOpen: boolean) => void;
  /** Called with null when the buyer closes the dialog. */
  setReceiverForValueCards: (choice: { receiver: Receiver } | null) => void;
  onPressBackReceiverModal: () => void;
  /**
   * Disables only the done button. The radio buttons, the back button and closing still work.
   */
  disabled?: boolean;
};

/** Asks whether a value card is for the buyer or for somebody else. Remembers the answer when it is opened again. */
export function MChooseReceiverModal({
  openChooseReceiverModal,
  setOpenChooseReceiverModal,
  setReceiverForValueCards,
  onPressBackReceiverModal,
  disabled,
}: Props) {
  const { t } = useTranslation();
  // This state belongs to the component around `DialogFrame` and not to the dialog's content, so
  // it survives closing. It starts again with the buyer only when the parent mounts the component
  // anew.
  const [receiver, setReceiver] = useState<Receiver>(RECEIVER_TYPES.mySelf);
  const options = [
    { label: t('valueCards:mySelf'), key: RECEIVER_TYPES.mySelf },
    { label: t('valueCards:someBodyElse'), key: RECEIVER_TYPES.somebodyElse },
  ];
  const title = t('valueCards:whoIsTheReceiver');
  // Only chooses the text of the first button. Pressing it reports the receiver in the same way in
  // both cases.
  const isForBuyer = receiver === RECEIVER_TYPES.mySelf;
  // Both calls are needed: the first hides the dialog, and the second tells the caller that no
  // receiver was chosen.
  const cancel = () => {
    setOpenChooseReceiverModal(false);
    setReceiverForValueCards(null);
  };
  return (
    <DialogFrame
      accessibilityLabel={title}
      closeButtonTestID={getTestID('modal_close_button')}
      isOpen={openChooseReceiverModal}
      onRequestClose={cancel}
      panelStyle={styles.panel}
    >
      <DialogTitle testID={getTestID('receiver_modal_header')} title={title.toUpperCase()} />
      <MRadioButtonGroup
        label={title}
        options={options}
        selectedOption={options.find(({ key }) => key === receiver)}
        onPressItem={({ key }) => {
          const selected = options.find((option) => option.key === key); // only narrows the type of `key`
          if (selected) setReceiver(selected.key);
        }}
      />
      <View style={styles.buttons}>
        <MButton
          buttonType="large_contained"
          disabled={disabled}
          onPress={() => setReceiverForValueCards({ receiver })}
          testID={getTestID('done_button')}
          title={(isForBuyer ? t('valueCards:done') : t('personalData:next')).toUpperCase()}
        />
        <MButton
          buttonType="large_outlined"
          onPress={onPressBackReceiverModal}
          testID={getTestID('back_button')}
          title={t('valueCards:back')}
        />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 15, paddingHorizontal: 14, paddingVertical: 40 },
  buttons: { gap: 15, marginTop: 50, width: '100%' },
});
