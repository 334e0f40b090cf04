import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MField } from '@/ui-kit/text/MField/MField';
import { a11yText, getTestID } from '@/ui-kit/util/a11y';
import { MClassTimeField } from '../MClassTimeField/MClassTimeField';

type Props = {
  date: string;
  time: string;
  duration: string;
  /** The date for screen readers. */
  longDate?: string;
  /** The start time for screen readers. */
  timeString?: string;
};

/** Shows when a class or service takes place. The props come from `useDateTimeTexts`. */
export function MServiceDateTime({ date, time, duration, longDate = '', timeString = '' }: Props) {
  const { t } = useTranslation();
  return (
    <View
      {...a11yText({ hint: t('accessibility:dateTimeHint', { date: longDate, time: timeString }) })}
      style={styles.row}
      testID={t('accessibility:dateTime')}
    >
      <View style={styles.time}>
        <MClassTimeField
          title={t('groupActivityDetailsPage:time')}
          time={time}
          duration={duration}
          timeTestID={getTestID('service_time')}
          durationTestID={getTestID('service_duration')}
        />
      </View>
      <View style={styles.date}>
        <MField title={t('groupActivityDetailsPage:date')} value={date} valueTestID={getTestID('service_date')} />
      </View>
    </View>
  );
}

/** The date moves below the time if both don't fit in one row. */
const styles = StyleSheet.create({
  row: { columnGap: 24, flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  time: { flexGrow: 3 },
  date: { flexGrow: 2 },
});
