/*
 * Draws a message in a card with a strip at its side, an icon that depends on the type, and a
 * close button. The type selects an entry in a table of accent keys, and the current theme turns
 * those keys into colours. The toast has no timer and doesn't hide itself: `onClose` only reports
 * the press, and the parent has to stop rendering it.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { ThemeColors } from '@/foundation/config/theme';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Accent = keyof ThemeColors['accent'];
/**
 * `background` and `foreground` are keys of the theme's accent palette, not colours.
 */
type ToastStyle = {
  background: Accent;
  foreground: Accent;
  icon: 'alert-circle' | 'check-circle' | 'alert-triangle' | 'info';
};

/**
 * `satisfies` checks the entries but keeps their exact keys, from which the `type` prop is
 * derived. A new entry here is therefore accepted as a `type` at once, whereas an annotation with
 * `Record<string, ToastStyle>` would let any string through.
 */
const toastStyles = {
  error: { background: 1400, foreground: 1500, icon: 'alert-circle' },
  success: { background: 1600, foreground: 1700, icon: 'check-circle' },
  warning: { background: 2000, foreground: 2100, icon: 'alert-triangle' },
  information: { background: 1800, foreground: 1900, icon: 'info' },
} satisfies Record<string, ToastStyle>;

type Props = {
  /** Sets the colour and the icon. A toast without a type has neither. */
  type?: keyof typeof toastStyles;
  message: string;
  /** Replaces the default style, which sets the distance from the bottom. */
  containerStyle?: StyleProp<ViewStyle>;
  onClose: () => void;
};

export function MToastMessage({ type, message, containerStyle = { bottom: 104 }, onClose }: Props) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const styles = useStyles();
  // Undefined without a type, which switches off each `toastStyle &&` below. For 'error', the card
  // gets `accent[1400]`, and the strip and both icons get `accent[1500]`. Without a type,
  // `gray[100]` colours just the close icon.
  const toastStyle = type && toastStyles[type];
  const foregroundColor = toastStyle ? accent[toastStyle.foreground] : gray[100];
  return (
    <View style={[styles.card, toastStyle && { backgroundColor: accent[toastStyle.background] }, containerStyle]}>
      <View style={[styles.strip, toastStyle && { backgroundColor: foregroundColor }]} />
      {toastStyle && <Icon name={toastStyle.icon} size={24} color={foregroundColor} />}
      <LightText type="secondaryBaseRegular" style={styles.message} title={message} />
      <TouchableOpacity
        style={styles.close}
        testID={getTestID('close_toast_msg')}
        onPress={onClose}
        {...a11yButton({ label: t('common:close') })}
      >
        <Icon name="x" size={19} color={foregroundColor} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The card centres its children, so the strip needs `alignSelf: 'stretch'` to cover the full
 * height. `flex: 1` lets the message wrap in the space that is left and keeps the close button at
 * the edge.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    alignItems: 'center',
    borderRadius: 4,
    elevation: 5,
    flexDirection: 'row',
    gap: 10,
    marginBottom: 6,
    shadowColor: colors.gray[100],
    shadowOffset: { height: 0, width: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 1,
    width: '88%',
    zIndex: 1000,
  },
  strip: { alignSelf: 'stretch', borderBottomLeftRadius: 4, borderTopLeftRadius: 4, width: 4 },
  message: { flex: 1, marginVertical: 10 },
  close: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
}));
