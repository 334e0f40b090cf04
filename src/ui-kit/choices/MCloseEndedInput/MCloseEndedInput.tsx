import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { a11yLabel, getTestID } from '@/ui-kit/util/a11y';
import { AnswerRow } from '../Choice/AnswerRow';

type Props = {
  /** The question, for screen readers. */
  label: string;
  /** True for yes, false for no. Anything else means that the question hasn't been answered. */
  selectedOption?: boolean | null;
  setSelectedOption: (isYes: boolean) => void;
};

/** The answers "Yes" and "No" to a question. */
export function MCloseEndedInput({ label, selectedOption, setSelectedOption }: Props) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" {...a11yLabel(label)} style={styles.answers}>
      <AnswerRow
        role="radio"
        isChosen={selectedOption === true}
        onPress={() => setSelectedOption(true)}
        title={t('common:yes')}
        titleTestID={getTestID('yes_button')}
        testID={getTestID('close_ended_input')}
        accessibilityHint={t('accessibility:closeEndedInput')}
      />
      <AnswerRow
        role="radio"
        isChosen={selectedOption === false}
        onPress={() => setSelectedOption(false)}
        title={t('common:no')}
        titleTestID={getTestID('no_button')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: 16 } });
