/*
 * Adds a text button to `LabelledField` that switches between hidden and readable input. The
 * visibility is local state that starts as hidden and controls the input as well as the button's
 * text and hint. Callers can replace the placeholder and the autofill settings, but not
 * `secureTextEntry` or `accessory`, which are set after their props.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { LabelledField } from '../LabelledField/LabelledField';

type Props = ComponentProps<typeof LabelledField> & {
  /**
   * Both texts are shown as given, so the caller has to translate them. Only the hint is
   * translated here.
   */
  showText?: string;
  hideText?: string;
  toggleTestID?: string;
};

/** A password field with a button that shows or hides the password. */
export function LabelledPasswordField({ showText = '', hideText = '', toggleTestID, ...fieldProps }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  const [isPasswordVisible, setIsPasswordVisible] = useState(false);
  // Names what a press will do, not the current state. The default test ID is built from it and
  // changes too: 'Show' gives `Show_button`, then 'Hide' gives `Hide_button`. Pass `toggleTestID`
  // for a constant one.
  const toggleText = isPasswordVisible ? hideText : showText;
  const toggleHint = isPasswordVisible
    ? 'accessibility:passwordShowHideHintHide'
    : 'accessibility:passwordShowHideHintShow';
  return (
    <LabelledField
      placeholder="********"
      autoComplete="current-password"
      autoCapitalize="none"
      autoCorrect={false}
      {...fieldProps}
      secureTextEntry={!isPasswordVisible}
      accessory={
        <TouchableOpacity
          {...a11yButton({ label: toggleText, hint: t(toggleHint) })}
          style={styles.toggle}
          testID={toggleTestID ?? getTestID(`${toggleText}_button`)}
          onPress={() => setIsPasswordVisible(!isPasswordVisible)}
        >
          <MText type="secondaryXsMedium" color={colors.primary[100]} title={toggleText} accessible={false} />
        </TouchableOpacity>
      }
    />
  );
}

/**
 * `minWidth` keeps the button wide enough to press even if its text is short.
 */
const styles = StyleSheet.create({
  toggle: { alignItems: 'center', justifyContent: 'center', minWidth: 44, paddingHorizontal: 12 },
});
