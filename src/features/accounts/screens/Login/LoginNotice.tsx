import { Pressable } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/MText/MText';

type Props = { text: string; link?: string; onPress: () => void };

/** What a member must know before the next attempt; with a link, the whole box leads on. */
export function LoginNotice({ text, link, onPress }: Props) {
  const colors = useThemeColors();
  const styles = useStyles();
  return (
    <Pressable style={styles.box} disabled={!link} onPress={onPress} accessibilityRole={link ? 'link' : undefined}>
      <MText type="secondarySmRegular" color={colors.gray[100]} accessibilityLiveRegion="polite">
        {text}
        {link ? <MText type="secondarySmRegular" color={colors.primary[100]} title={` ${link}`} /> : null}
      </MText>
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { backgroundColor: colors.accent[1100], borderRadius: 4, padding: 12 },
}));
