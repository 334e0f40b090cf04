import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';

export type PageFrameProps = Omit<SafeAreaViewProps, 'style'>;

/** What every page stands in, also one with a head of its own. */
export function PageFrame({ children, ...area }: PageFrameProps) {
  const styles = useStyles();
  return (
    <SafeAreaView {...area} style={styles.page}>
      <MFocusAwareStatusBar />
      {children}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
