import { Pressable } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/MText/MText';

type Props = { text: string; link?: string; tone: 'failure' | 'reminder'; onPress: () => void };

/** What a member must know before the next attempt; with a link, the whole box leads on. */
export function LoginNotice({ text, link, tone, onPress }: Props) {
  const colors = useThemeColors();
  const styles = useStyles();
  return (
    <Pressable
      style={[styles.box, styles[tone]]}
      disabled={!link}
      onPress={onPress}
      accessibilityRole={link ? 'link' : undefined}
    >
      <MText type="secondarySmRegular" color={colors.gray[100]} accessibilityLiveRegion="polite">
        {text}
        {link ? <MText type="secondarySmRegular" color={colors.primary[100]} title={` ${link}`} /> : null}
      </MText>
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { borderRadius: 4, marginTop: 12, padding: 12 },
  failure: { backgroundColor: colors.accent[1100] },
  reminder: { backgroundColor: colors.accent[1400] },
}));
