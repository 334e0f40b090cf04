/*
 * Lets the buyer type a greeting of limited length and hands it to the parent when Done is
 * pressed. The text exists twice: as a draft in MGreetingMsgModal, updated on each change, and as
 * the parent's saved greeting, updated only by Done or by closing. GreetingForm edits the draft
 * through its props and has no state of its own. The parent also controls whether the dialog is
 * open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { FieldLabel } from '@/ui-kit/fields/LabelledField/FieldLabel';
import { MTextareaInput } from '@/ui-kit/fields/MTextareaInput/MTextareaInput';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type FormProps = {
  /**
   * Both the maximum length of the input and the start of the counter: with a limit of 50, a draft
   * of 14 characters leaves 36.
   */
  characterLimit: number;
  setGreetingsMsg: (greeting: string) => void;
  onPressBackGreetingsModal: () => void;
  /** Called with true when the buyer presses Done, after `setGreetingsMsg`. */
  setProceedStatus: (isDone: boolean) => void;
  /** Disables the Done button, for example while the gift is being added to the cart. */
  disabled?: boolean;
};
type Props = FormProps & {
  openGreetingMsgModal: boolean;
  setOpenGreetingMsgModal: (isOpen: boolean) => void;
};

/** Asks for the greeting on a gift card. The Back button keeps the text, but closing the dialog deletes it. */
export function MGreetingMsgModal({ openGreetingMsgModal, setOpenGreetingMsgModal, ...formProps }: Props) {
  const { t } = useTranslation();
  // Held here and not in GreetingForm, so that the text does not depend on the form staying
  // mounted.
  const [draft, setDraft] = useState('');
  // Closing has to clear both copies. If the draft stayed, the old text would reappear at the next
  // opening; if the saved greeting stayed, the parent would keep a text that the buyer has
  // dropped.
  const cancel = () => {
    setOpenGreetingMsgModal(false);
    setDraft('');
    formProps.setGreetingsMsg(''); // the text that was saved with Done
  };
  return (
    <DialogFrame
      accessibilityLabel={t('valueCards:greetingMsgOptional')}
      closeButtonTestID={getTestID('modal_close_button')}
      isOpen={openGreetingMsgModal}
      onRequestClose={cancel}
    >
      <GreetingForm {...formProps} draft={draft} setDraft={setDraft} />
    </DialogFrame>
  );
}

function GreetingForm({
  draft,
  setDraft,
  characterLimit,
  setGreetingsMsg,
  onPressBackGreetingsModal,
  setProceedStatus,
  disabled = false,
}: FormProps & { draft: string; setDraft: (draft: string) => void }) {
  const { t } = useTranslation();
  const title = t('valueCards:greetingMsgOptional');
  // Saves first, so that the parent already has the greeting when it reacts to setProceedStatus.
  // An empty draft is passed on as well, and the draft is kept.
  const submit = () => {
    setGreetingsMsg(draft);
    setProceedStatus(true);
  };
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.form}
      testID={getTestID('greeting_msg_scroll_view')}
    >
      <DialogTitle testID={getTestID('greeting_modal_header')} title={title.toUpperCase()} />
      <View>
        <FieldLabel title={title} />
        <MTextareaInput
          label={title}
          maxLength={characterLimit}
          onChangeText={setDraft}
          testID={getTestID('greeting_modal_textarea_input')}
          value={draft}
        />
        <DialogText
          type="secondarySmRegular"
          style={styles.counter}
          textAlign="left"
          title={t('valueCards:remainingCharacters', { characters: characterLimit - draft.length })}
        />
      </View>
      <MButton
        buttonType="large_contained"
        disabled={disabled}
        title={t('valueCards:done').toUpperCase()}
        onPress={submit}
        testID={getTestID('done_button')}
      />
      <MButton
        buttonType="large_outlined"
        title={t('valueCards:back').toUpperCase()}
        onPress={onPressBackGreetingsModal}
        testID={getTestID('back_button')}
      />
    </ScrollView>
  );
}

/**
 * flexGrow: 0 stops the ScrollView from stretching beyond its content, so the dialog stays small
 * when the form is short.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 0, width: '100%' },
  counter: { marginTop: 6, paddingLeft: 8 },
  content: { gap: 20, paddingHorizontal: 10 },
});
