/*
 * Renders an icon and a text input inside one rounded-up row and reports each change of the text
 * to the parent. The text itself is not stored here; the only state is whether the input has ever
 * had focus, which decides the border colour.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yTextInput } from '@/ui-kit/util/a11y';

/**
 * `placeholder` doubles as the accessibility label of the input.
 */
type Props = { onChangeText: (text: string) => void; placeholder: string };

/** A search field. It gets a border when the member first selects it, and keeps it afterwards. */
export function MSearchBar({ onChangeText, placeholder }: Props) {
  const { black } = useThemeColors();
  const styles = useStyles();
  // Nothing sets this back to false, so leaving the field keeps the border until the component is
  // unmounted.
  const [hasBeenFocused, setHasBeenFocused] = useState(false);
  return (
    <View style={[styles.bar, hasBeenFocused && styles.bordered]}>
      <Icon name="search-bold" size={20} color={black[100]} />
      <TextInput
        allowFontScaling={false}
        {...a11yTextInput({ label: placeholder })}
        autoCorrect={false}
        onChangeText={onChangeText}
        onFocus={() => setHasBeenFocused(true)}
        placeholder={placeholder}
        placeholderTextColor={black[100]}
        style={styles.input}
        testID="search-bar"
      />
    </View>
  );
}

/**
 * The bar has a transparent border from the start. Focus changes just its colour, so the content
 * does not shift by a pixel.
 */
const useStyles = makeStyles((colors, fonts) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderColor: colors.transparent,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
  },
  bordered: { borderColor: colors.black[400] },
  input: {
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    height: 48,
    outlineStyle: 'solid',
    outlineWidth: 0, // hides the browser's focus outline, because the whole bar gets a border instead
  },
}));
