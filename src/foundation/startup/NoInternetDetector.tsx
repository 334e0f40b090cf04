import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { makeStyles } from '../store/theme';
import { NoInternetPage } from './NoInternetPage';
import { useNoInternet } from './useNoInternet';

/** Covers the app with a message while there is no internet. The app stays mounted and keeps its state. */
export function NoInternetDetector({ children }: { children: ReactNode }) {
  const { isOffline, tryAgain } = useNoInternet();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      {isOffline ? <NoInternetPage onTryAgain={tryAgain} /> : null}
      <NoInternetContext value={isOffline}>{children}</NoInternetContext>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
