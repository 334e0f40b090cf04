import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { ThemeColors } from '@/foundation/config/theme';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Accent = keyof ThemeColors['accent'];
type Look = { background: Accent; mark: Accent; icon: 'alert-circle' | 'check-circle' | 'alert-triangle' | 'info' };

const looks = {
  error: { background: 1400, mark: 1500, icon: 'alert-circle' },
  success: { background: 1600, mark: 1700, icon: 'check-circle' },
  warning: { background: 2000, mark: 2100, icon: 'alert-triangle' },
  information: { background: 1800, mark: 1900, icon: 'info' },
} satisfies Record<string, Look>;

type Props = {
  /** Without one the toast has neither colour nor icon. */
  type?: keyof typeof looks;
  message: string;
  /** Takes the place of the usual distance from the bottom. */
  containerStyle?: StyleProp<ViewStyle>;
  onClose: () => void;
};

export function MToastMessage({ type, message, containerStyle = { bottom: 104 }, onClose }: Props) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const styles = useStyles();
  const look = type && looks[type];
  const markColor = look ? accent[look.mark] : gray[100];
  return (
    <View style={[styles.card, look && { backgroundColor: accent[look.background] }, containerStyle]}>
      <View style={[styles.strip, look && { backgroundColor: markColor }]} />
      {look && <Icon name={look.icon} size={24} color={markColor} />}
      <LightText type="secondaryBaseRegular" style={styles.message} title={message} />
      <TouchableOpacity
        style={styles.close}
        testID={getTestID('close_toast_msg')}
        onPress={onClose}
        {...a11yButton({ label: t('common:close') })}
      >
        <Icon name="x" size={19} color={markColor} />
      </TouchableOpacity>
    </View>
  );
}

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
