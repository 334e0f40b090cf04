/*
 * Keeps only whether the drawer is open; the selection belongs to the caller. Pressing an option
 * reports its id and closes the drawer, and the field shows the new choice once the caller passes
 * that id back.
 */
import { useState } from 'react';
import { type DrawerOption, MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';

/**
 * Ids must be unique within the list, because the first match counts as the selected option.
 */
type Option = DrawerOption & { id: number };
type Props = {
  label: string;
  options: Option[];
  selectedId: number | undefined;
  onSelect: (id: number) => void;
  disabled?: boolean;
  labelType?: MTextType;
  testID?: string;
};

/** A field that shows the selected option, and opens a drawer with all options when pressed. */
export function ChoiceField({
  label,
  options,
  selectedId,
  onSelect,
  disabled,
  labelType = 'primarySmBoldUpper',
  testID,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Undefined if the id isn't among the options: with options 3 and 5, a selectedId of 7 selects
  // nothing.
  const selectedOption = options.find(({ id }) => id === selectedId);
  return (
    <>
      <MDropdown
        label={label}
        labelType={labelType}
        selectedOption={selectedOption}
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
        selectedOption={selectedOption}
        onPressItem={({ id }) => {
          onSelect(id);
          setIsOpen(false);
        }}
      />
    </>
  );
}
