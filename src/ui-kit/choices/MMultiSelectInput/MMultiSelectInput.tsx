import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { AnswerRow } from '../Choice/AnswerRow';

type Props = {
  /** What is asked, for the screen reader. */
  label: string;
  options?: string[];
  selectedOptions?: string[];
  /** Receives all that is selected, in the order of the presses. */
  setSelectedOptions: (options: string[]) => void;
};

export function MMultiSelectInput({ label, options = [], selectedOptions = [], setSelectedOptions }: Props) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(selectedOptions);

  /** Compared by what it holds, since an owner may build it anew at each drawing. */
  const given = JSON.stringify(selectedOptions);
  useEffect(() => {
    const givenOptions: string[] = JSON.parse(given);
    if (givenOptions.length > 0) setSelected(givenOptions);
  }, [given]);

  const toggle = (option: string) => {
    const changed = selected.includes(option) ? selected.filter((other) => other !== option) : [...selected, option];
    setSelected(changed);
    setSelectedOptions(changed);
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
