/*
 * Renders each row as a bordered line with three equally wide cells for day, date and time.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * Date and time together form a row's key, so no two rows may share both.
 */
type Props = { rows: { day: string; date: string; time: string }[] };

/** A table of the dates on which an event takes place. */
export function MDateTimeTable({ rows }: Props) {
  const styles = useStyles();
  return (
    <View>
      {rows.map(({ day, date, time }) => (
        <View key={`${date} ${time}`} style={styles.row}>
          {[day, date, time].map((text) => (
            <LightText key={text} type="secondarySmRegular" style={styles.cell} title={text} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The margin of -1 lets a row's top border overlap the bottom border of the row above. The line
 * between two rows is then 1 point thick instead of 2.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderColor: colors.black[200],
    borderWidth: 1,
    flexDirection: 'row',
    height: 40,
    marginBottom: -1,
    paddingHorizontal: 12,
  },
  cell: { flex: 1 },
}));
