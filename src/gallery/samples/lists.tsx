/*
 * Collects samples of three choice controls in a map from component name to a list of titled
 * entries. Each entry carries a `Draw` function, so an element is made when `Draw` runs and not
 * when the module loads. The dropdowns get fixed props, while the two list inputs are controlled
 * and go through small wrappers that keep the choice in state.
 */
import { useState } from 'react';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { MListInput } from '@/ui-kit/choices/MListInput/MListInput';
import { MMultiSelectInput } from '@/ui-kit/choices/MMultiSelectInput/MMultiSelectInput';
import type { Samples } from '../types';

const { accent } = defaultDarkTheme.colors;
const goals = ['Build strength', 'Lose weight', 'Run a marathon before the end of next year', 'Sleep better'];

function Goals() {
  // The state holds the option text itself, not an index, so the starting value is spelled exactly
  // as in `goals`.
  const [selected, setSelected] = useState(['Lose weight']);
  return (
    <MMultiSelectInput
      label="What do you track?"
      options={goals}
      selectedOptions={selected}
      setSelectedOptions={setSelected}
    />
  );
}

/**
 * `start` only seeds the state on the first render; a later change of the prop would not move the
 * selection.
 */
function Goal({ start = '' }: { start?: string }) {
  const [selected, setSelected] = useState(start);
  return (
    <MListInput
      label="How often do you train?"
      options={goals}
      selectedOption={selected}
      setSelectedOption={setSelected}
    />
  );
}

export const samples: Samples = {
  MDropdown: [
    { title: 'with a label', Draw: () => <MDropdown label="Select facility" selectedOption={{ name: 'Söder' }} /> },
    {
      title: 'with a letter, long',
      Draw: () => (
        <MDropdown
          label="Select resource"
          selectedOption={{
            name: 'Anna-Karin Lindström-Björkhagen, physiotherapist',
            hasImage: true,
            imageBackgroundColor: accent[700],
          }}
        />
      ),
    },
    {
      title: 'with an icon',
      Draw: () => <MDropdown leftIcon="calendar" selectedOption={{ name: '01 Jan - 31 Dec, 2026' }} />,
    },
    {
      title: 'disabled',
      Draw: () => <MDropdown disabled leftIcon="filter" label="Status" selectedOption={{ name: 'Paid' }} />,
    },
  ],
  MListInput: [
    { title: 'nothing chosen', Draw: () => <Goal /> },
    { title: 'one chosen', Draw: () => <Goal start="Lose weight" /> },
  ],
  MMultiSelectInput: [{ title: 'one chosen', Draw: Goals }],
};
