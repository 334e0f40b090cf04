import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MText } from '../MText/MText';

type Props = { message?: string; secondaryMessage?: string };

export function MWarningMsgDisplay({ message, secondaryMessage }: Props) {
  const { primary } = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <MText type="secondarySmRegular" color={primary[100]} title={message} />
      <MText type="secondarySmRegular" color={primary[100]} title={secondaryMessage} />
    </View>
  );
}

/** As wide as the page, whose content keeps this distance from its sides. */
const PAGE_INSET = 24;

const useStyles = makeStyles((colors) => ({
  band: {
    backgroundColor: colors.primary[600],
    gap: 11,
    marginHorizontal: -PAGE_INSET,
    marginTop: 37,
    paddingHorizontal: PAGE_INSET,
    paddingVertical: 15,
  },
}));
