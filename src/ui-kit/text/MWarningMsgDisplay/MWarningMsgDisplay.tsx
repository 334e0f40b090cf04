import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MText } from '../MText/MText';

type Props = { message?: string; secondaryMessage?: string };

/** A warning in two paragraphs, in a coloured band across the page. */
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

/** The horizontal padding of pages. The warning ignores it, so that its background fills the width of the page. */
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
