import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';

type Props = { title: string; children: (isOpen: boolean, close: () => void) => ReactNode };

/** A button that opens a dialog. It replaces the screen that would hold the dialog's state in the app. */
export function OpenedByButton({ title, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View testID="opens a dialog">
      <MButton buttonType="cta_2_outlined" title={title} onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </View>
  );
}
