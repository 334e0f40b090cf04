import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClubEvent } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { MDateTimeTable } from '../../components/MDateTimeTable/MDateTimeTable';

const SHOWN_AT_FIRST = 5;
const WEEK_DAY_LENGTH = 10;

/** The days of an event, the first few until all are wanted. */
export function Occasions({ times }: { times: ClubEvent['occasions']['times'] }) {
  const { t } = useTranslation('eventDetails');
  const { getWeekDayText, getLocaleDate, getLocaleTime } = useDateTimeHelper();
  const [showsAll, setShowsAll] = useState(false);
  if (times.length === 0) return null;
  const rows = times.slice(0, showsAll ? undefined : SHOWN_AT_FIRST).map(({ start }) => ({
    day: getWeekDayText(start, WEEK_DAY_LENGTH),
    date: getLocaleDate(start),
    time: getLocaleTime(start),
  }));
  return (
    <View style={styles.section}>
      <SectionTitle title={t('dateAndTimeUpper')} />
      <MDateTimeTable rows={rows} />
      {times.length > SHOWN_AT_FIRST ? (
        <MLinkButton underlined title={t(showsAll ? 'viewLess' : 'viewMore')} onPress={() => setShowsAll(!showsAll)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
