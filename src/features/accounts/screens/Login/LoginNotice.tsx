/*
 * Shows a message in a coloured box. The `tone` selects the background and decides whether the
 * message is announced, and the presence of `link` decides whether the box reacts to presses. Text
 * and link then share one label, so a screen reader treats them as one link.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yAnnounceMessage, a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

type Props = { text: string; link?: string; tone: 'failure' | 'reminder'; onPress: () => void };

/** A message above the login form. With a link, the whole box can be pressed. */
export function LoginNotice({ text, link, tone, onPress }: Props) {
  const styles = useStyles();
  // Only failures are announced, and again when their text changes. Reminders don't interrupt the
  // member.
  useEffect(() => {
    if (tone === 'failure') a11yAnnounceMessage(text);
  }, [tone, text]);
  return (
    <Pressable
      style={[styles.box, styles[tone]]}
      disabled={!link}
      onPress={onPress}
      testID={getTestID('login_notice')}
      {...(link && a11yLinkButton({ label: `${text} ${link}` }))}
    >
      <LightText type="secondarySmRegular">
        {text}
        {link ? ' ' : null}
        {link ? <LightText type="secondarySmBold" style={styles.link} title={link} /> : null}
      </LightText>
    </Pressable>
  );
}

/**
 * The names `failure` and `reminder` must match the values of `tone`, because the box looks up
 * `styles[tone]`.
 */
const useStyles = makeStyles((colors) => ({
  link: { textDecorationLine: 'underline' },
  box: { borderRadius: 4, marginTop: 12, padding: 12 },
  failure: { backgroundColor: colors.accent[1100] },
  reminder: { backgroundColor: colors.accent[1400] },
}));
