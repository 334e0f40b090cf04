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
  characterLimit: number;
  setGreetingsMsg: (greeting: string) => void;
  onPressBackGreetingsModal: () => void;
  setProceedStatus: (isDone: boolean) => void;
  /** While the last greeting is on its way. */
  disabled?: boolean;
};
type Props = FormProps & {
  openGreetingMsgModal: boolean;
  setOpenGreetingMsgModal: (isOpen: boolean) => void;
};

/** Asks for what a gift shall say. The greeting stays when the buyer comes back to it. */
export function MGreetingMsgModal({ openGreetingMsgModal, setOpenGreetingMsgModal, ...form }: Props) {
  const { t } = useTranslation();
  const [greeting, setGreeting] = useState('');
  const giveUp = () => {
    setOpenGreetingMsgModal(false);
    setGreeting('');
    form.setGreetingsMsg('');
  };
  return (
    <DialogFrame
      accessibilityLabel={t('valueCards:greetingMsgOptional')}
      closeButtonTestID={getTestID('modal_close_button')}
      isOpen={openGreetingMsgModal}
      onRequestClose={giveUp}
    >
      <GreetingForm {...form} greeting={greeting} setGreeting={setGreeting} />
    </DialogFrame>
  );
}

function GreetingForm({
  greeting,
  setGreeting,
  characterLimit,
  setGreetingsMsg,
  onPressBackGreetingsModal,
  setProceedStatus,
  disabled = false,
}: FormProps & { greeting: string; setGreeting: (greeting: string) => void }) {
  const { t } = useTranslation();
  const title = t('valueCards:greetingMsgOptional');
  const finish = () => {
    setGreetingsMsg(greeting);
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
          onChangeText={setGreeting}
          testID={getTestID('greeting_modal_textarea_input')}
          value={greeting}
        />
        <DialogText
          type="secondarySmRegular"
          style={styles.counter}
          textAlign="left"
          title={t('valueCards:remainingCharacters', { characters: characterLimit - greeting.length })}
        />
      </View>
      <MButton
        buttonType="large_contained"
        disabled={disabled}
        title={t('valueCards:done').toUpperCase()}
        onPress={finish}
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

const styles = StyleSheet.create({
  form: { flexGrow: 0, width: '100%' },
  counter: { marginTop: 6, paddingLeft: 8 },
  content: { gap: 20, paddingHorizontal: 10 },
});
