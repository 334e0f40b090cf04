/*
 * Passes the caller's props to `TextInput` and picks a fixed height by `multiline`: 128 with it,
 * 44 without. The caller's props come after the defaults and can replace them, but `style` comes
 * last, so the look can't be overridden.
 */
import { TextInput, type TextInputProps } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { a11yTextInput } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';

type Props = Omit<TextInputProps, 'style'> & { label: string };

/** A text input with a border, for one or several lines. `label` is for screen readers and isn't rendered. */
export function OutlinedInput({ label, ...inputProps }: Props) {
  const styles = useStyles();
  return (
    <TextInput
      allowFontScaling={false}
      {...a11yTextInput({ label })}
      {...inputProps}
      style={[styles.entry, inputProps.multiline ? styles.area : styles.line]}
    />
  );
}

/**
 * Android centres text vertically by default, so `area` needs `textAlignVertical` to start at the
 * top.
 */
const useStyles = makeStyles((colors, fonts) => ({
  entry: {
    ...noOutline,
    backgroundColor: colors.gray[200],
    borderColor: colors.primary[100],
    borderRadius: 2,
    borderWidth: 1,
    color: colors.gray[100],
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    paddingHorizontal: 16,
  },
  line: { height: 44, paddingVertical: 7 },
  area: { height: 128, paddingVertical: 14, textAlignVertical: 'top' },
}));
