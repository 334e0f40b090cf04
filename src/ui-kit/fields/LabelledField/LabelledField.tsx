import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { a11yTextInput } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import { getSelectionColors } from './selectionColors';

/** What the callers of every labelled field may give; all else goes to the text input. */
export type FieldProps = Omit<TextInputProps, 'editable' | 'style'> & {
  ref?: Ref<TextInput>;
  label?: string;
  message?: string | null;
  /** The member has left the field once. */
  touched?: boolean;
  disabled?: boolean;
  /** The box's own size and colours win over it. */
  style?: StyleProp<ViewStyle>;
  /** Of label, box and message together, such as its share of a row. */
  mainContainerStyle?: StyleProp<ViewStyle>;
};

type Props = FieldProps & {
  look?: 'form' | 'login';
  /** Shows the message to a member who has not left the field yet. */
  isMessageEager?: boolean;
  /** Stands at the right end inside the box. */
  accessory?: ReactNode;
  /** Stands between the box and the message. */
  children?: ReactNode;
  labelProps?: Omit<FieldLabelProps, 'title'>;
  blockTestID?: string;
  messageTestID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  focusedContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

export function LabelledField({
  label,
  message,
  touched,
  disabled,
  style,
  look = 'form',
  isMessageEager,
  accessory,
  children,
  labelProps,
  blockTestID,
  messageTestID,
  mainContainerStyle,
  containerStyle,
  focusedContainerStyle,
  inputStyle,
  onFocus,
  onBlur,
  ...input
}: Props) {
  const colors = useThemeColors();
  const styles = useStyles();
  const [hasFocus, setHasFocus] = useState(false);
  const isWrong = Boolean(touched && message);
  const isActive = hasFocus && !disabled;
  const textColor = disabled ? colors.gray[400] : colors.gray[100];
  return (
    <View style={mainContainerStyle} testID={blockTestID}>
      {label ? <FieldLabel title={label} {...labelProps} /> : null}
      <View
        style={[
          style,
          styles.box,
          styles[look],
          containerStyle,
          isActive && [styles[`${look}Focused`], focusedContainerStyle],
          isWrong && styles.wrong,
        ]}
      >
        <TextInput
          allowFontScaling={false}
          placeholderTextColor={colors.gray[400]}
          {...getSelectionColors(textColor)}
          {...a11yTextInput({ label })}
          {...{ 'aria-invalid': isWrong }}
          {...input}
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
      <FieldMessage message={isWrong || isMessageEager ? message : null} testID={messageTestID} />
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
