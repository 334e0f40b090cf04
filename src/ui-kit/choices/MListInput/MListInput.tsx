import { useState } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { MBottomDrawer } from '../MBottomDrawer/MBottomDrawer';
import { MDropdown } from '../MDropdown/MDropdown';

type Props = {
  /** The question, for screen readers. */
  label: string;
  options: string[];
  /** Empty until the member selects an option. */
  selectedOption?: string | null;
  setSelectedOption: (option: string) => void;
};

/** A dropdown with the answers to a question, from which the member selects one. */
export function MListInput({ label, options, selectedOption, setSelectedOption }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const selected = selectedOption ? { name: selectedOption } : null;
  const choose = (option: string) => {
    setSelectedOption(option);
    setIsOpen(false);
  };
  return (
    <>
      <MDropdown
        selectedOption={selected ?? { name: t('common:select') }}
        onPress={() => setIsOpen(true)}
        testID={getTestID('drop_down')}
      />
      <MBottomDrawer
        drawerVisible={isOpen}
        setDrawerVisible={setIsOpen}
        isSelectable
        options={options.map((name) => ({ name }))}
        selectedOption={selected}
        onPressItem={({ name }) => choose(name)}
        accessibilityLabel={label}
      />
    </>
  );
}
