import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';

export type PageFrameProps = Omit<SafeAreaViewProps, 'style'>;

/** The outermost view of a page, with its background and status bar. Use it directly for pages without the usual
 * header. */
export function PageFrame({ children, ...safeAreaProps }: PageFrameProps) {
  const styles = useStyles();
  return (
    <SafeAreaView {...safeAreaProps} style={styles.page}>
      <MFocusAwareStatusBar />
      {children}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
