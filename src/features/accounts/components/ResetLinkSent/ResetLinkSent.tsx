/*
 * Shows a back button, and a scrolling area with an introduction and one action button. The page
 * has no state or translations of its own: texts and both reactions to presses come from the
 * parent, and the texts are handed on to `PasswordIntro` unchanged.
 */
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { PasswordIntro } from '../PasswordIntro/PasswordIntro';

/**
 * The icon is left out because this page sets it itself. Other props of `PasswordIntro` become
 * props of this page automatically.
 */
type Props = Omit<ComponentProps<typeof PasswordIntro>, 'icon'> & {
  buttonTitle: string;
  onPressButton: () => void;
  onPressBack: () => void;
};

/**
 * Added to the safe area's top inset as padding inside the scrolling area. With an inset of 47,
 * the introduction starts 96 below the top of the body, and scrolls away with the rest of the
 * content.
 */
const SPACE_FOR_BACK_BUTTON = 49;

/** The page that confirms that a link for resetting the password was sent. */
export function ResetLinkSent({ buttonTitle, onPressButton, onPressBack, ...texts }: Props) {
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <MFocusAwareStatusBar />
      <View style={styles.body}>
        <MBackButton onPress={onPressBack} />
        <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + SPACE_FOR_BACK_BUTTON }]}>
          <PasswordIntro icon="send" {...texts} />
          <MButton buttonType="contained_enabled" title={buttonTitle} onPress={onPressButton} style={styles.button} />
        </ScrollView>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  /** Puts the back button in the same place as on the previous page, which has a header. */
  body: { flex: 1, marginTop: 16 },
  content: { ...readableWidth, paddingBottom: 24, paddingHorizontal: 24 },
  button: { marginTop: 48 },
}));
