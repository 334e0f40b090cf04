import { useState } from 'react';
import { type DrawerOption, MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';

type Option = DrawerOption & { id: number };
type Props = {
  label: string;
  options: Option[];
  chosen: number | undefined;
  onChoose: (id: number) => void;
  disabled?: boolean;
  labelType?: MTextType;
  testID?: string;
};

/** A field that opens its options in a drawer. */
export function ChoiceField({
  label,
  options,
  chosen,
  onChoose,
  disabled,
  labelType = 'primarySmBoldUpper',
  testID,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const selected = options.find(({ id }) => id === chosen);
  return (
    <>
      <MDropdown
        label={label}
        labelType={labelType}
        selectedOption={selected}
        onPress={() => setIsOpen(true)}
        disabled={disabled}
        testID={testID}
      />
      <MBottomDrawer
        drawerVisible={isOpen}
        setDrawerVisible={setIsOpen}
        heading={label}
        options={options}
        isSelectable
        selectedOption={selected}
        onPressItem={({ id }) => {
          onChoose(id);
          setIsOpen(false);
        }}
      />
    </>
  );
}
