import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Feather } from '@/ui-kit/pictures/Feather/Feather';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';
import { widenTouch } from '@/ui-kit/util/widenTouch';

type Props = { title?: string; description?: string; linkButtonText?: string; onPressLinkButton?: () => void };

/** A note with more to read or to do; the test ids are the same whatever it says. */
export function MGenericReceiptNote({ title, description, linkButtonText, onPressLinkButton }: Props) {
  const { primary } = useThemeColors();
  const color = primary[100];
  return (
    <View style={styles.note}>
      <View style={styles.titleRow}>
        <Feather name="info" size={20} color={color} />
        <MText
          type="secondaryBaseBold"
          color={color}
          numberOfLines={2}
          style={styles.title}
          testID={getTestID('approve_and_sign_agreements')}
          title={title}
        />
      </View>
      {description ? (
        <MText
          type="secondarySmRegular"
          color={color}
          testID={getTestID('approve_and_sign_agreements_banner')}
          title={description}
        />
      ) : null}
      {linkButtonText ? (
        <TouchableOpacity
          {...a11yLinkButton({ label: linkButtonText })}
          onPress={onPressLinkButton}
          style={styles.link}
          testID={getTestID('click_here_to_continue')}
        >
          <MText accessible={false} type="secondarySmRegular" color={color} title={linkButtonText} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: 8, width: '100%' },
  titleRow: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  title: { flexShrink: 1 },
  link: { ...widenTouch(12), alignSelf: 'flex-start' },
});
