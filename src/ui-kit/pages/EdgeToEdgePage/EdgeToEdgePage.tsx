import { type ReactNode, useState } from 'react';
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCROLL_HEIGHT_TO_HIDE_STATUS_BAR } from '@/foundation/config/constants';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { getPlatformName, hasNotch } from '@/platform/deviceInfo';
import { column } from '@/ui-kit/util/readableWidth';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';
import { FormScrollView, type FormScrollViewProps } from '../PageScrollView/FormScrollView';

type Props = {
  /** Of what scrolls. */
  ref?: FormScrollViewProps['ref'];
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  refreshControl?: ScrollViewProps['refreshControl'];
  testID?: string;
};

/** A page whose head lies under the status bar, which makes way once the page is scrolled. */
export function CoverPage({ ref, children, contentContainerStyle, footer, refreshControl, testID }: Props) {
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
        tabIndex={0}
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
  footer: { ...column, gap: 16, padding: 24 },
}));
