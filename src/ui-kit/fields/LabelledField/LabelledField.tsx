import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { a11yTextInput } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import { getSelectionColors } from './selectionColors';

/** The props that all labelled fields have in common. They include the props of `TextInput`. */
export type FieldProps = Omit<TextInputProps, 'editable' | 'style'> & {
  ref?: Ref<TextInput>;
  label?: string;
  message?: string | null;
  /** Whether the member has left the field at least once. Before that, most fields don't show their `message`. */
  touched?: boolean;
  disabled?: boolean;
  /** The style of the box around the text input. The box's own height, colours and border take precedence. */
  style?: StyleProp<ViewStyle>;
  /** The style of the whole field with its label and message, for example its width in a row. */
  mainContainerStyle?: StyleProp<ViewStyle>;
};

type Props = FieldProps & {
  variant?: 'form' | 'login';
  /** Shows the message even if the member has not left the field yet. */
  showsMessageAtOnce?: boolean;
  /** Rendered inside the box, to the right of the text. */
  accessory?: ReactNode;
  /** Rendered between the box and the message. */
  children?: ReactNode;
  labelProps?: Omit<FieldLabelProps, 'title'>;
  containerTestID?: string;
  messageTestID?: string;
  /** Like `style`, but overrides the box's own height, colours and border. */
  containerStyle?: StyleProp<ViewStyle>;
  focusedContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A text input in a box, with a label above it and an error message below it. */
export function LabelledField({
  label,
  message,
  touched,
  disabled,
  style,
  variant = 'form',
  showsMessageAtOnce,
  accessory,
  children,
  labelProps,
  containerTestID,
  messageTestID,
  mainContainerStyle,
  containerStyle,
  focusedContainerStyle,
  inputStyle,
  onFocus,
  onBlur,
  ...inputProps
}: Props) {
  const colors = useThemeColors();
  const styles = useStyles();
  const [hasFocus, setHasFocus] = useState(false);
  const isInvalid = Boolean(touched && message);
  const isActive = hasFocus && !disabled;
  const textColor = disabled ? colors.gray[400] : colors.gray[100];
  return (
    <View style={mainContainerStyle} testID={containerTestID}>
      {label ? <FieldLabel title={label} {...labelProps} /> : null}
      <View
        style={[
          style,
          styles.box,
          styles[variant],
          containerStyle,
          isActive && [styles[`${variant}Focused`], focusedContainerStyle],
          isInvalid && styles.wrong,
        ]}
      >
        <TextInput
          allowFontScaling={false}
          placeholderTextColor={colors.gray[400]}
          {...getSelectionColors(textColor)}
          {...a11yTextInput({ label })}
          {...{ 'aria-invalid': isInvalid }} // for screen readers in a browser
          {...inputProps}
          editable={!disabled}
          style={[styles.text, { color: textColor }, inputStyle]}
          onFocus={(event) => {
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            onBlur?.(event);
          }}
        />
        {accessory}
      </View>
      {children}
      <FieldMessage message={isInvalid || showsMessageAtOnce ? message : null} testID={messageTestID} />
    </View>
  );
}

const useStyles = makeStyles((colors, fonts) => ({
  box: {
    backgroundColor: colors.gray[200],
    borderColor: colors.transparent,
    borderRadius: 2,
    flexDirection: 'row',
    height: 44,
  },
  text: {
    ...noOutline,
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    fontWeight: '400',
    minWidth: 0,
    paddingHorizontal: 16,
    paddingVertical: 0,
  },
  form: { borderWidth: 1 },
  formFocused: { borderColor: colors.primary[100] },
  login: { borderWidth: 2 },
  loginFocused: { borderColor: colors.primary[200] },
  wrong: { borderColor: colors.accent[300] },
}));
