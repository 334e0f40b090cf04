import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { widenTouch } from '@/ui-kit/util/extendTouchArea';
import { Choice } from '../Choice/Choice';
import { TickBox } from '../TickBox/TickBox';
import { getTickBoxFill } from './getTickBoxFill';

type Props = {
  title?: string;
  checked?: boolean;
  onChange?: () => void;
  disabled?: boolean;
  testID?: string;
  /** Of the tick; the box is a little larger. */
  size?: number;
  /** Shows whether a password keeps a rule. */
  isStrongPasswordEnabled?: boolean;
};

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
      style={[styles.checkbox, !disabled && styles.easyToHit]}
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
  easyToHit: widenTouch(12),
});
