import { ActivityIndicator, View } from 'react-native';
import { makeStyles, useThemeColors } from '../store/theme';

export function LoadingPage() {
  const colors = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.page} testID="loading screen">
      <ActivityIndicator size="large" color={colors.primary[400]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { alignItems: 'center', backgroundColor: colors.black[300], flex: 1, justifyContent: 'center' },
}));
