import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

type Props = {
  title?: string;
  type?: MTextType;
  color?: string;
  underlined?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  accessibilityHint?: string;
};

export function MLinkButton({
  title = '',
  type,
  color: chosenColor,
  underlined = false,
  onPress,
  disabled = false,
  accessibilityHint,
}: Props) {
  const { primary } = useThemeColors();
  const color = chosenColor ?? primary[200];
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title, hint: accessibilityHint, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={styles.link}
      testID={getTestID(title)}
    >
      <View style={[styles.text, underlined && styles.underlined, { borderColor: color }]}>
        <MText accessible={false} type={type} color={color} title={title} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { height: 48, justifyContent: 'center', padding: 10 },
  text: { alignSelf: 'flex-start' },
  underlined: { borderBottomWidth: 2 },
});
