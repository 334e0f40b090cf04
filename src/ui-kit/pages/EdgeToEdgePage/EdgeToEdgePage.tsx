import { type ReactNode, useState } from 'react';
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCROLL_HEIGHT_TO_HIDE_STATUS_BAR } from '@/foundation/config/constants';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { getPlatformName, hasNotch } from '@/platform/deviceInfo';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';
import { FormScrollView, type FormScrollViewProps } from '../PageScrollView/FormScrollView';

type Props = {
  /** The scroll view, for example to scroll back to the top. */
  ref?: FormScrollViewProps['ref'];
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  refreshControl?: ScrollViewProps['refreshControl'];
  testID?: string;
};

/** A scrolling page that begins at the top edge of the screen, behind the status bar. When the member scrolls, the
 * status bar is hidden, or gets a background on Android phones without a notch. */
export function EdgeToEdgePage({ ref, children, contentContainerStyle, footer, refreshControl, testID }: Props) {
  const { black } = useThemeColors();
  const styles = useStyles();
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={styles.page} testID={testID}>
      <MFocusAwareStatusBar
        backgroundColor={isScrolled ? black[600] : 'transparent'}
        hidden={isScrolled && (getPlatformName() === 'ios' || hasNotch())}
      />
      <FormScrollView
        ref={ref}
        contentContainerStyle={contentContainerStyle}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLL_HEIGHT_TO_HIDE_STATUS_BAR)}
        refreshControl={refreshControl}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        tabIndex={0} // lets the keyboard scroll the page in a browser
      >
        {children}
      </FormScrollView>
      {footer ? (
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          {footer}
        </SafeAreaView>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  footer: { ...readableWidth, gap: 16, padding: 24 },
}));
