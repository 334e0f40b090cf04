import type { ReactNode } from 'react';
import { type Edges, SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { MFocusAwareStatusBar } from '../MFocusAwareStatusBar/MFocusAwareStatusBar';

export type PageFrameProps = { edges?: Edges; testID?: string; children: ReactNode };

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
