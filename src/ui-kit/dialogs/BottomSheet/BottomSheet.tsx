/*
 * Renders a modal sheet whose visibility passes through two hooks. `useDialogTurn` gets the wish
 * to be open, its answer drives `useSlideAnimation`, and `isRendered` from there keeps the `Modal`
 * visible until the closing animation has ended. One `position` value moves the sheet and fades
 * both the sheet and the blur, so they can't get out of step.
 */
import { type ReactNode, useContext } from 'react';
import { Animated, Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { KeyboardFrame } from '@/platform/keyboardFrame';
import { useReducedMotion } from '@/platform/reducedMotion';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { a11yButton, a11yLabelAndHint } from '@/ui-kit/util/a11y';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { MBlurView } from '../MBlurView/MBlurView';
import { useDialogTurn } from '../useDialogTurn';
import { useWasOpened } from '../useWasOpened';
import { blurTransition } from './blurTransition';
import { useSlideAnimation } from './useSlideAnimation';

type Props = {
  isOpen: boolean;
  /** Called on a press outside the sheet, Escape or the back key. The sheet only closes when `isOpen` becomes false. */
  onRequestClose: () => void;
  /** Called when the closing animation has finished. */
  onHidden?: () => void;
  /**
   * Closes the sheet while `NoInternetContext` is true, even if `isOpen` stays true. It can then
   * open again when the connection is back, without any action by the caller.
   */
  hideOnNoInternet?: boolean;
  /**
   * Applied after the sheet's own styles, so a `maxHeight`, `opacity` or `transform` in it
   * replaces the one set here.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The sheet's heading, for screen readers. */
  accessibilityLabel: string;
  accessibilityHint?: string;
  children: ReactNode;
};

/** A sheet that slides up from the bottom of the screen. It takes up at most half of the screen, and the page above it
 * is blurred. */
export function BottomSheet({
  isOpen,
  onRequestClose,
  onHidden,
  hideOnNoInternet = false,
  style,
  testID,
  accessibilityLabel,
  accessibilityHint,
  children,
}: Props) {
  const { t } = useTranslation();
  const isOffline = useContext(NoInternetContext);
  // The animation has to follow the turn's `isOpen` and not the prop, or the sheet could appear
  // while another dialog is still closing.
  const dialogTurn = useDialogTurn(isOpen && !(hideOnNoInternet && isOffline));
  const { position, isRendered } = useSlideAnimation(dialogTurn.isOpen, onHidden);
  const styles = useStyles();
  const maxHeight = getScreenHeight() / 2;
  const slideDistance = useReducedMotion() ? 0 : maxHeight;
  // On a screen 800 high, `maxHeight` is 400: position 0 puts the sheet 400 below its place, 0.5
  // puts it 200 below, and 1 leaves it in place. With reduced motion the distance is 0, so the
  // sheet only fades.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [slideDistance, 0] });
  const closeLabel = t('accessibility:closeButtonLabel');
  // This return has to stay below the other hooks, because React needs the same hooks in the same
  // order on every render.
  if (!useWasOpened(isRendered)) return null;
  return (
    <Modal
      {...a11yLabelAndHint({ label: accessibilityLabel, hint: accessibilityHint })}
      navigationBarTranslucent
      onDismiss={dialogTurn.onDismiss}
      onRequestClose={onRequestClose}
      statusBarTranslucent
      transparent
      visible={isRendered}
    >
      <KeyboardFrame style={styles.page}>
        <Animated.View
          style={[styles.sheet, { maxHeight, opacity: position, transform: [{ translateY }] }, style]}
          testID={testID}
        >
          <SafeAreaView edges={['bottom']} style={styles.content}>
            <View style={styles.grabBar} />
            {children}
          </SafeAreaView>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, blurTransition, { opacity: position }]}>
          <Pressable
            {...a11yButton({ label: closeLabel, hint: t('accessibility:modalCloseButtonHint') })}
            onPress={onRequestClose}
            style={StyleSheet.absoluteFill}
            tabIndex={-1}
          >
            <MBlurView blurAmount={10} opacity={1} />
          </Pressable>
        </Animated.View>
      </KeyboardFrame>
    </Modal>
  );
}

/**
 * The blur comes after the sheet in the tree and would be drawn over it without the sheet's
 * `zIndex`. `flexShrink` lets the content shrink to the sheet's maximum height.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    backgroundColor: colors.black[500],
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    width: '100%',
    zIndex: 1,
  },
  content: { alignItems: 'center', flexShrink: 1, paddingBottom: 10 },
  grabBar: { backgroundColor: colors.gray[100], borderRadius: 2, height: 4, marginVertical: 12, width: 48 },
}));
