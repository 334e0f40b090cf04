import { TouchableOpacity } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';

type Props = { message: string; link?: string; onPress: () => void };

/** A notice above the offers on Explore, for example about an unsigned contract. The text `link` at its end looks like
 * a link, but a press anywhere on the notice calls `onPress`. */
export function ExploreNotice({ message, link, onPress }: Props) {
  const { gray } = useThemeColors();
  const styles = useStyles();
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress} style={styles.row}>
      <Icon name="info" size={15} color={gray[100]} style={styles.icon} />
      <LightText type="secondary2XsRegular" numberOfLines={4} style={styles.text}>
        {link ? `${message} ` : message}
        {link ? <LightText type="secondary2XsBold" style={styles.link} title={link} /> : null}
      </LightText>
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    backgroundColor: colors.black[400],
    flexDirection: 'row',
    gap: 10,
    marginVertical: 6,
    padding: 12,
  },
  icon: { marginTop: 1 },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
}));
