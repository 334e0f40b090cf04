import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { Choice } from '../Choice/Choice';
import { TickBox } from '../TickBox/TickBox';
import { getTickBoxFill } from './getTickBoxFill';

type Props = {
  title?: string;
  checked?: boolean;
  onChange?: () => void;
  disabled?: boolean;
  testID?: string;
  /** The size of the tick. The box is slightly larger. */
  size?: number;
  /** Only changes the colours. */
  isStrongPasswordEnabled?: boolean;
};

/** A checkbox with its text. Set `isStrongPasswordEnabled` if it shows whether a password follows a rule. */
export function MCheckbox({
  title,
  checked = false,
  onChange,
  disabled = false,
  testID,
  size,
  isStrongPasswordEnabled = false,
}: Props) {
  const colors = useThemeColors();
  return (
    <Choice
      isChosen={checked}
      onPress={onChange}
      disabled={disabled}
      title={title}
      style={[styles.checkbox, !disabled && styles.enlargedTouchArea]}
      testID={testID}
    >
      <TickBox
        isTicked={checked}
        size={size}
        fill={getTickBoxFill({ isTicked: checked, disabled, isPasswordRule: isStrongPasswordEnabled }, colors)}
      />
    </Choice>
  );
}

const styles = StyleSheet.create({
  checkbox: { alignSelf: 'flex-start', maxWidth: '100%' },
  enlargedTouchArea: extendTouchArea(12),
});
