/*
 * Wraps a scroll view and derives the look of the status bar from one flag, which the scroll
 * position sets. Until the threshold is passed, the bar is transparent and the content shows
 * through. After that, it is hidden on iOS and on devices with a notch, and elsewhere it stays
 * visible on a solid background.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SCROLL_HEIGHT_TO_HIDE_STATUS_BAR } from '@/foundation/config/constants';
import { useThemeColors } from '@/foundation/store/theme';
import { getPlatformName, hasNotch } from '@/platform/deviceInfo';
import { FormScrollView } from '../FormScrollView/FormScrollView';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A page whose head lies under the status bar, which makes way once the page is scrolled. */
export function ScrolledPage({ children, style, contentContainerStyle }: Props) {
  const { black } = useThemeColors();
  // Set on every scroll event, but React skips the update while the value stays the same, so the
  // page renders again only when the threshold is crossed.
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <>
      <MFocusAwareStatusBar
        backgroundColor={isScrolled ? black[600] : 'transparent'}
        hidden={isScrolled && (getPlatformName() === 'ios' || hasNotch())}
      />
      <FormScrollView
        contentContainerStyle={contentContainerStyle}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLL_HEIGHT_TO_HIDE_STATUS_BAR)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={style}
      >
        {children}
      </FormScrollView>
    </>
  );
}
