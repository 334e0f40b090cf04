/*
 * Lays out the schedule page from the state and handlers that `useSchedule` returns. A member who
 * needs a facility sees only the prompt to choose one. Otherwise the page has a header, a bar and
 * the list of classes, and the filters decide whether that bar is the week navigation or the
 * number of results. The day strip and the list share the visible day through one store object,
 * `visibleDay`. A notice takes the place of the list or covers it, depending on whether there are
 * classes on other days.
 */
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
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MLabelBlockOne } from '@/ui-kit/text/MLabelBlockOne/MLabelBlockOne';
import { a11yHiddenWhile } from '@/ui-kit/util/a11y';
import { MWeekSwitcher } from '../../components/MWeekSwitcher/MWeekSwitcher';
import type { ScheduleNotice } from '../../rules/getScheduleNotice';
import { ChooseFacilityPrompt } from './ChooseFacilityPrompt';
import { ClassRow, getClassRowHeight } from './ClassRow';
import { useSchedule } from './useSchedule';

/**
 * The number of days in the strip, counted from `firstDay`.
 */
const DAYS = 7;

/** Shows the classes of the member's facilities, one week at a time. Opened from a category, it shows only that
 * category. */
export function GroupActivities() {
  const { t } = useTranslation();
  const schedule = useSchedule();
  const { webCategoryId, title, isFiltered, needsFacility } = schedule;
  // Scrolls the list to the top when the member presses the tab that is already active. It stands
  // before the choice between prompt and list, because hooks can't be called conditionally. While
  // the prompt is shown, no list is attached to the ref.
  useScrollToTop(schedule.listRef);
  // Filters change the header, too: the title and its info icon disappear, and the back button is
  // shown even if the page wasn't opened from a category. Without filters, a missing title is
  // replaced by the one for all classes.
  return (
    <PageFrame edges={['top']}>
      {needsFacility ? (
        <ChooseFacilityPrompt />
      ) : (
        <>
          <PageHeader
            title={isFiltered ? '' : title || t('groupActivity:allClasses')}
            isTitleBold
            isBackContain={Boolean(webCategoryId) || isFiltered}
            onPressBack={schedule.handleBack}
            isInfoIconContain={Boolean(title) && !isFiltered}
            onClickTitle={schedule.openCategory}
            isFilterContain
            isFiltered // always shows the number next to the filter icon
            filterItemCount={schedule.filterCount}
            getAllGroupActivitiesSuccess={schedule.isWeekLoaded}
            displayFilterLoader={!schedule.hasFailed}
            navigateToFilter={schedule.openFilter}
          />
          {isFiltered ? (
            <ResultCount {...schedule} />
          ) : (
            <WeekNavigation
              week={schedule.week}
              lastDate={schedule.lastDate}
              firstDay={schedule.firstDay}
              selectDay={schedule.selectDay}
              visibleDay={schedule.visibleDay}
              showWeek={schedule.showWeek}
            />
          )}
          <ClassList {...schedule} />
        </>
      )}
    </PageFrame>
  );
}

/**
 * Derived from the hook, so that the components below follow when its result changes.
 */
type Schedule = ReturnType<typeof useSchedule>;

/**
 * Lists only what the navigation needs. `memo` compares each prop, so passing the whole schedule
 * would render the navigation again whenever classes are added.
 */
type WeekNavigationProps = Pick<Schedule, 'week' | 'lastDate' | 'firstDay' | 'selectDay' | 'visibleDay' | 'showWeek'>;

/** Memoized, so that it isn't rendered again each time that more classes have loaded. */
const WeekNavigation = memo(function WeekNavigation({
  week,
  lastDate,
  firstDay,
  selectDay,
  visibleDay,
  showWeek,
}: WeekNavigationProps) {
  // `visibleDay` is passed on as a store, not as the current day. `ClassList` gives the same store
  // to its list, which is how the strip and the list stay on the same day.
  return (
    <>
      <DayStrip
        count={DAYS}
        firstDay={firstDay}
        lastDate={lastDate}
        visibleDayStore={visibleDay}
        onPressDay={selectDay}
      />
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

function ResultCount({ sections }: Schedule) {
  const { gray } = useThemeColors();
  const styles = useStyles();
  const { t } = useTranslation();
  // Adds up the classes of all days: days with 3, 1 and 2 classes give 6. The initial 0 is also
  // the result if there are no days, where `reduce` would otherwise throw.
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

/** Lists the classes by day, or shows a notice if there are none. If only some days failed to load, an error card
 * follows the last class. */
function ClassList(schedule: Schedule) {
  const styles = useStyles();
  const { sections, isFiltered, notice, hasFailed, reload, openClass } = schedule;
  // The same card is used in one of two places: inside the list if the list is empty, or on top of
  // it if other days have classes.
  const noticeCard = notice ? <NoticeCard {...schedule} notice={notice} /> : null;
  const isEmpty = sections.length === 0;
  /** If only the selected day has no classes, the notice covers the list, which still contains the other days. */
  const isCovered = noticeCard !== null && !isEmpty;
  // Keeps its identity as long as `openClass` does. An inline function would be new on each
  // render, for example each time that more classes have loaded.
  const renderRow = useCallback(
    (groupActivity: GroupActivity, indexInDay: number) => (
      <ClassRow groupActivity={groupActivity} indexInDay={indexInDay} onPress={openClass} />
    ),
    [openClass],
  );
  // A covered list stays mounted, so it is hidden from screen readers, which would otherwise still
  // read the classes under the notice. The error card in the footer is left out while a notice is
  // shown, because the notice may be that same card. A new `listKey` makes React replace the list
  // with a fresh one instead of updating it.
  return (
    <View style={styles.list}>
      <View {...a11yHiddenWhile(isCovered)} style={styles.list}>
        <DayList
          ref={schedule.listRef}
          key={schedule.listKey}
          visibleDayStore={schedule.visibleDay}
          emptyElement={isEmpty ? noticeCard : null}
          listFooter={hasFailed && !notice && !isFiltered ? <LoadErrorCard onTryAgain={reload} /> : null}
          getKey={getKey}
          getRowHeight={getClassRowHeight}
          refreshControl={<PullToRefresh refreshing={schedule.isRefreshing} onRefresh={schedule.refresh} />}
          renderRow={renderRow}
          sections={sections}
          testID="class_items_list"
        />
      </View>
      {isCovered ? <View style={styles.cover}>{noticeCard}</View> : null}
    </View>
  );
}

/**
 * Defined outside the component, so that the list gets the same function on each render.
 */
const getKey = ({ id }: GroupActivity) => String(id);

/**
 * The added `notice` type rules out null, so the lookup at the end finds a card each time.
 * `ClassList` renders this component only if there is a notice.
 */
function NoticeCard({ notice, activeDay, reload }: Schedule & { notice: ScheduleNotice }) {
  const { t } = useTranslation();
  const { getSectionTitle } = useDateTimeHelper();
  // The `Record` type demands a card for each notice, so adding a notice without one fails to
  // compile. All four elements are created on each render, but only the returned one is mounted.
  // The title for `activeDay` is therefore also worked out when another notice is shown.
  const cards: Record<ScheduleNotice, ReactElement> = {
    loading: <LoadingCard text={t('common:fetchingClassesList')} />,
    failed: <LoadErrorCard onTryAgain={reload} />,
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
        dateString={getSectionTitle(activeDay)}
      />
    ),
  };
  return cards[notice];
}

/**
 * `list` is used on two nested views, and both need it to pass the available height down to the
 * list. `cover` lies over the whole list and needs its background, or the classes of the other
 * days would show through.
 */
const useStyles = makeStyles((colors) => ({
  results: { padding: 16 },
  list: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.black[600] },
}));
