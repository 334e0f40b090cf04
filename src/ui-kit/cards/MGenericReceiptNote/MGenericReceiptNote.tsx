/*
 * Renders an info icon beside a title, then a description and a text link when their texts are
 * given. It keeps no state: everything shown comes from the props, and a press on the link goes
 * straight to the caller's handler.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';

/**
 * The link depends on `linkButtonText` alone, so a handler without that text shows nothing. An
 * empty string counts as absent for both the description and the link.
 */
type Props = { title?: string; description?: string; linkButtonText?: string; onPressLinkButton?: () => void };

/** A note with an optional description and link. The test ids mention agreements, even if the note isn't about one. */
export function MGenericReceiptNote({ title, description, linkButtonText, onPressLinkButton }: Props) {
  const { primary } = useThemeColors();
  // One shade for the icon, title and description, so that they read as a unit. The link gets its
  // look from its `inNote` variant instead.
  const color = primary[100];
  return (
    <View style={styles.note}>
      <View style={styles.titleRow}>
        <Icon name="info" size={20} color={color} />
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
        <TextLink
          variant="inNote"
          title={linkButtonText}
          onPress={onPressLinkButton}
          testID={getTestID('click_here_to_continue')}
        />
      ) : null}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap inside the row, up to its two lines, instead of running past
 * the edge beside the icon.
 */
const styles = StyleSheet.create({
  note: { gap: 8, width: '100%' },
  titleRow: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  title: { flexShrink: 1 },
});
