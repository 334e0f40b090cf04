import { useState } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { MBottomDrawer } from '../MBottomDrawer/MBottomDrawer';
import { MDropdown } from '../MDropdown/MDropdown';

type Props = {
  /** What is asked, for the screen reader. */
  label: string;
  options: string[];
  /** Empty while nothing is chosen. */
  selectedOption?: string | null;
  setSelectedOption: (option: string) => void;
};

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
