import { useScrollToTop } from '@react-navigation/native';
import { memo, type ReactElement, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupActivity } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { DayList } from '@/ui-kit/dates/DayList/DayList';
import { DayStrip } from '@/ui-kit/dates/DayList/DayStrip';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MLabelBlockOne } from '@/ui-kit/text/MLabelBlockOne/MLabelBlockOne';
import { a11yCovered } from '@/ui-kit/util/a11y';
import { MWeekSwitcher } from '../../components/MWeekSwitcher/MWeekSwitcher';
import type { ScheduleNotice } from '../../rules/getScheduleNotice';
import { FacilityQuestion } from './ChooseFacilityPrompt';
import { ClassRow, getClassRowHeight } from './ClassRow';
import { useSchedule } from './useSchedule';

const DAYS = 7;

/** The classes of the member's facilities, a week at a time: all of them, or those of one category. */
export function GroupActivities() {
  const { t } = useTranslation();
  const schedule = useSchedule();
  const { webCategoryId, title, isFiltered, needsFacility } = schedule;
  useScrollToTop(schedule.list);
  return (
    <PageFrame edges={['top']}>
      {needsFacility ? (
        <FacilityQuestion />
      ) : (
        <>
          <PageHeader
            title={isFiltered ? '' : title || t('groupActivity:allClasses')}
            isTitleBold
            isBackContain={Boolean(webCategoryId) || isFiltered}
            onPressBack={schedule.leave}
            isInfoIconContain={Boolean(title) && !isFiltered}
            onClickTitle={schedule.openCategory}
            isFilterContain
            isFiltered
            filterItemCount={schedule.filterCount}
            getAllGroupActivitiesSuccess={schedule.isWeekLoaded}
            displayFilterLoader={!schedule.hasFailed}
            navigateToFilter={schedule.openFilter}
          />
          {isFiltered ? (
            <Results {...schedule} />
          ) : (
            <Week
              week={schedule.week}
              lastDate={schedule.lastDate}
              firstDay={schedule.firstDay}
              pickDay={schedule.pickDay}
              dayInSight={schedule.dayInSight}
              showWeek={schedule.showWeek}
            />
          )}
          <Classes {...schedule} />
        </>
      )}
    </PageFrame>
  );
}

type Schedule = ReturnType<typeof useSchedule>;

type WeekProps = Pick<Schedule, 'week' | 'lastDate' | 'firstDay' | 'pickDay' | 'dayInSight' | 'showWeek'>;

/** Classes that arrive do not draw it again. */
const Week = memo(function Week({ week, lastDate, firstDay, pickDay, dayInSight, showWeek }: WeekProps) {
  return (
    <>
      <DayStrip count={DAYS} firstDay={firstDay} lastDate={lastDate} dayInSight={dayInSight} onPressDay={pickDay} />
      <MWeekSwitcher
        startDate={week.start}
        endDate={week.end}
        lastDate={lastDate}
        onPressLeft={showWeek}
        onPressRight={showWeek}
      />
    </>
  );
});

function Results({ sections }: Schedule) {
  const { gray } = useThemeColors();
  const styles = useStyles();
  const { t } = useTranslation();
  const count = sections.reduce((sum, { data }) => sum + data.length, 0);
  return (
    <View style={styles.results}>
      <MLabelBlockOne
        primaryColor={gray[100]}
        primaryLabel={t('groupActivity:filterResults')}
        secondaryColor={gray[100]}
        secondaryLabel={`${count} ${t('groupActivity:resultsFound')}`}
      />
    </View>
  );
}

function Classes(schedule: Schedule) {
  const styles = useStyles();
  const { sections, isFiltered, notice, hasFailed, reload, openClass } = schedule;
  const card = notice ? <Notice {...schedule} notice={notice} /> : null;
  const isEmpty = sections.length === 0;
  const isCovered = card !== null && !isEmpty;
  const renderRow = useCallback(
    (groupActivity: GroupActivity, position: number) => (
      <ClassRow groupActivity={groupActivity} position={position} onPress={openClass} />
    ),
    [openClass],
  );
  return (
    <View style={styles.list}>
      <View {...a11yCovered(isCovered)} style={styles.list}>
        <DayList
          ref={schedule.list}
          key={schedule.listKey}
          dayInSight={schedule.dayInSight}
          empty={isEmpty ? card : null}
          end={hasFailed && !notice && !isFiltered ? <FailedCard onTryAgain={reload} /> : null}
          getKey={getKey}
          getRowHeight={getClassRowHeight}
          refreshControl={<PullToRefresh refreshing={schedule.isRefreshing} onRefresh={schedule.refresh} />}
          renderRow={renderRow}
          sections={sections}
          testID="class_items_list"
        />
      </View>
      {isCovered ? <View style={styles.cover}>{card}</View> : null}
    </View>
  );
}

const getKey = ({ id }: GroupActivity) => String(id);

function Notice({ notice, day, reload }: Schedule & { notice: ScheduleNotice }) {
  const { t } = useTranslation();
  const { getSectionTitle } = useDateTimeHelper();
  const cards: Record<ScheduleNotice, ReactElement> = {
    loading: <LoadingCard text={t('common:fetchingClassesList')} />,
    failed: <FailedCard onTryAgain={reload} />,
    noResults: (
      <MListEmptyCard
        iconName="file-text"
        placeholderTitle={t('groupActivity:noResultsFound')}
        placeholderSubTitle={t('groupActivity:noResultsSubText')}
      />
    ),
    noClassesOnDay: (
      <MListEmptyCard
        iconName="calendar"
        placeholderTitle={t('groupActivity:noClassesToday')}
        placeholderSubTitle={t('groupActivity:noClassesTodayAndFindMore')}
        dateString={getSectionTitle(day)}
      />
    ),
  };
  return cards[notice];
}

const useStyles = makeStyles((colors) => ({
  results: { padding: 16 },
  list: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.black[600] },
}));
