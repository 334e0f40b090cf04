import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';

type Props = { title: string; children: (isOpen: boolean, close: () => void) => ReactNode };

/** Stands for the screen that opens a dialog and closes it when asked. */
export function OpenedByButton({ title, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View testID="opens a dialog">
      <MButton buttonType="cta_2_outlined" title={title} onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </View>
  );
}
