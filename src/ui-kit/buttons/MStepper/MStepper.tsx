/*
 * Draws a pill-shaped row with a round icon button at each end and one line of text between them.
 * It holds no count: a press just calls the parent's callback, and the text changes once the
 * parent passes a new `label`. Both buttons come from one table and one render function, so a
 * change to the function applies to both. With `disabled`, the buttons stop responding and the
 * pill takes another background.
 */
import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

type Props = {
  label?: string;
  /** The name of the counted product, for screen readers. */
  product?: string;
  onPressMinus?: () => void;
  onPressPlus?: () => void;
  disabled?: boolean;
};

/** A quantity between a minus and a plus button. The parent keeps the quantity and passes it as `label`. */
export function MStepper({ label, product, onPressMinus, onPressPlus, disabled }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  const styles = useStyles();
  // The keys do double duty: `minus` selects the icon, text and callback, and also becomes part of
  // the test ID `stepper_minus_button`. `as const` keeps the icon names as literal types instead
  // of widening them to `string`.
  const buttons = {
    minus: { icon: 'minus-circle-filled', text: t('accessibility:stepperMinus'), onPress: onPressMinus },
    plus: { icon: 'plus-circle-filled', text: t('accessibility:stepperPlus'), onPress: onPressPlus },
  } as const;
  // Called as a plain function, not rendered as a component. A component defined here would be a
  // new type on every render, and React would remount the buttons each time.
  const renderButton = (name: keyof typeof buttons) => (
    <TouchableOpacity
      {...a11yButton({ label: buttons[name].text, hint: product, disabled })}
      disabled={disabled}
      onPress={buttons[name].onPress}
      style={styles.button}
      testID={getTestID(`stepper_${name}_button`)}
    >
      <Icon name={buttons[name].icon} size={20} color={colors.gray[100]} />
    </TouchableOpacity>
  );
  return (
    <View style={[styles.pill, disabled && styles.disabled]}>
      {renderButton('minus')}
      <LightText
        type="secondaryBaseBold"
        numberOfLines={1}
        style={styles.label}
        title={label}
        testID={getTestID('stepper_label_text')}
      />
      {renderButton('plus')}
    </View>
  );
}

/**
 * `label` ignores touches, so where it overlaps the touch area of a button, the press still
 * reaches the button.
 */
const useStyles = makeStyles((colors) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.primary[100],
    borderRadius: 27,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 6,
    width: 80,
  },
  disabled: { backgroundColor: colors.black[200] },
  button: extendTouchArea(12, 12),
  label: { pointerEvents: 'none' },
}));
