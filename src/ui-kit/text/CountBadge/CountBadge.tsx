import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/** Shows a number at the upper right corner of an icon. Hidden if the number is 0. */
export function CountBadge({ count }: { count: number }) {
  const styles = useStyles();
  return count ? (
    <View style={styles.badge}>
      <LightText type="secondary2XsBold" title={String(count)} />
    </View>
  ) : null;
}

const useStyles = makeStyles((colors) => ({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.accent[300],
    borderRadius: 12.5,
    height: 25,
    justifyContent: 'center',
    position: 'absolute',
    right: -15,
    top: -25,
    width: 25,
  },
}));
