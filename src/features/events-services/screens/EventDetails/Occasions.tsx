/*
 * Turns the start times of an event into table rows of weekday, date and time, and keeps the table
 * short until the member asks for more. The expanded state lives here, so it starts collapsed each
 * time the component mounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClubEvent } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { MDateTimeTable } from '../../components/MDateTimeTable/MDateTimeTable';

/**
 * Also decides whether the link is shown: five dates fit without it, while six dates give five
 * rows and the link.
 */
const COLLAPSED_ROW_COUNT = 5;
const MAX_WEEK_DAY_LENGTH = 10;

/** Lists the dates of an event. Only the first few are visible until the member presses "View more". */
export function Occasions({ times }: { times: ClubEvent['occasions']['times'] }) {
  const { t } = useTranslation('eventDetails');
  const { getWeekDayText, getLocaleDate, getLocaleTime } = useDateTimeHelper();
  const [isExpanded, setIsExpanded] = useState(false);
  // An event without dates gets no title and no empty table. The check comes after the hooks,
  // whose order must not change between renders.
  if (times.length === 0) return null;
  // `slice(0, undefined)` returns the whole list, so expanding needs no separate branch. Rows
  // follow the order of `times`, which isn't sorted here.
  const rows = times.slice(0, isExpanded ? undefined : COLLAPSED_ROW_COUNT).map(({ start }) => ({
    day: getWeekDayText(start, MAX_WEEK_DAY_LENGTH),
    date: getLocaleDate(start),
    time: getLocaleTime(start),
  }));
  return (
    <View style={styles.section}>
      <SectionTitle title={t('dateAndTimeUpper')} />
      <MDateTimeTable rows={rows} />
      {times.length > COLLAPSED_ROW_COUNT ? (
        <MLinkButton
          underlined
          title={t(isExpanded ? 'viewLess' : 'viewMore')}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
