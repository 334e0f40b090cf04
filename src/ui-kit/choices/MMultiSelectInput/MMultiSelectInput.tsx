import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { AnswerRow } from '../Choice/AnswerRow';

type Props = {
  /** The question, for screen readers. */
  label: string;
  options?: string[];
  selectedOptions?: string[];
  /** Called with all selected options, in the order in which the member ticked them. */
  setSelectedOptions: (options: string[]) => void;
};

/** The answers to a question. The member can tick several of them. */
export function MMultiSelectInput({ label, options = [], selectedOptions = [], setSelectedOptions }: Props) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(selectedOptions);

  // Adopts a new selection from the parent. JSON shows whether it is new, because the parent may pass another array on
  // every render.
  const selectedOptionsJson = JSON.stringify(selectedOptions);
  useEffect(() => {
    const parentSelection: string[] = JSON.parse(selectedOptionsJson);
    // An empty array is ignored, because the parent may not pass `selectedOptions` at all.
    if (parentSelection.length > 0) setSelected(parentSelection);
  }, [selectedOptionsJson]);

  const toggle = (option: string) => {
    const newSelection = selected.includes(option)
      ? selected.filter((other) => other !== option)
      : [...selected, option];
    setSelected(newSelection);
    setSelectedOptions(newSelection);
  };

  return (
    <View {...a11yGroup({ label })} style={styles.answers}>
      {options.map((option, index) => (
        <AnswerRow
          key={`${index} ${option}`}
          isChosen={selected.includes(option)}
          onPress={() => toggle(option)}
          title={option}
          accessibilityHint={t('accessibility:multiSelectInput')}
          testID="multi select input"
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: 16, paddingBottom: 16 } });
