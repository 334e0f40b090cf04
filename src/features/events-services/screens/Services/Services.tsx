/*
 * Lays out the search result as a strip of days above a list of times grouped by day.
 * `useServices` supplies the data and the actions, and the strip and the list share its
 * `visibleDayStore` to agree on the marked day. Pressing a day either scrolls the list or, if the
 * day has no times, covers the list with an empty card. A failed search without any times replaces
 * both with an error card.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import type { BookableTime } from '@/features/commerce/store/services/actions';
import { makeStyles } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { DayList } from '@/ui-kit/dates/DayList/DayList';
import { DayStrip } from '@/ui-kit/dates/DayList/DayStrip';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { getTestID } from '@/ui-kit/util/a11y';
import { BOOKABLE_ROW_HEIGHT } from '../../components/BookableCard/BookableCard';
import { DAYS_SHOWN } from '../../rules/serviceTimes';
import { getEmptyPeriod } from './getEmptyPeriod';
import { NO_TIMES_NOTICE_HEIGHT, NoTimesNotice } from './NoTimesNotice';
import { ServiceRow } from './ServiceRow';
import { useServices } from './useServices';

/**
 * The index keeps keys unique if the same service is offered twice at the same start: at indexes 0
 * and 1 the keys differ only in their last part.
 */
const getKey = ({ serviceId, duration }: BookableTime, index: number) => `${serviceId} ${duration.start} ${index}`;
/**
 * Gives the list the height of a row without measuring it, so rows must really have this height
 * for scrolling to a day to land correctly.
 */
const getRowHeight = () => BOOKABLE_ROW_HEIGHT;

/** Lists the bookable times that a search has found, by day. */
export function Services() {
  const { t } = useTranslation();
  const { getSectionTitle } = useDateTimeHelper();
  const styles = useStyles();
  const screen = useServices();
  const { sections, facilityName, products, openTimeDetails, emptyDay } = screen;
  // Undefined if the search found nothing. `getEmptyPeriod` then returns null, so the list gets no
  // header and the empty card is shown instead.
  const firstDay = sections[0]?.title;
  const emptyPeriod = getEmptyPeriod(firstDay);
  // Stays the same until one of its dependencies changes, and passes stable props on to the
  // memoized `ServiceRow`.
  const renderRow = useCallback(
    (time: BookableTime) => (
      <ServiceRow time={time} facilityName={facilityName} products={products} onPress={openTimeDetails} />
    ),
    [facilityName, products, openTimeDetails],
  );
  // The empty card lies over the list instead of replacing it. The list therefore stays mounted
  // and its ref stays set, so that selecting a day with times can scroll to it immediately. The
  // card has a date only if the member has selected an empty day, not if the whole search found
  // nothing.
  return (
    <Page
      title={screen.name}
      onPressBack={screen.returnHome}
      header={{
        isInfoIconContain: true,
        onClickTitle: screen.openCategory,
        isFilterContain: true,
        isFiltered: true,
        getAllGroupActivitiesSuccess: true,
        navigateToFilter: screen.openFilter,
        testID: getTestID('service_header'),
      }}
      isLoading={screen.isLoading}
      loadingText={t('common:fetchingServicesList')}
    >
      {screen.hasFailed ? (
        <LoadErrorCard onTryAgain={screen.repeatSearch} />
      ) : (
        <>
          <DayStrip
            count={DAYS_SHOWN}
            firstDay={firstDay}
            visibleDayStore={screen.visibleDayStore}
            onPressDay={screen.selectDay}
          />
          <View style={styles.list}>
            <DayList
              ref={screen.list}
              visibleDayStore={emptyDay ? undefined : screen.visibleDayStore} // keeps the empty day marked in the strip
              getKey={getKey}
              getRowHeight={getRowHeight}
              listHeader={
                emptyPeriod
                  ? { element: <NoTimesNotice emptyPeriod={emptyPeriod} />, height: NO_TIMES_NOTICE_HEIGHT }
                  : undefined
              }
              refreshControl={<PullToRefresh refreshing={screen.isRefreshing} onRefresh={screen.repeatSearch} />}
              renderRow={renderRow}
              sections={sections}
              testID={getTestID('services_section_list')}
            />
            {emptyDay || sections.length === 0 ? (
              <View style={styles.cover}>
                <MListEmptyCard
                  iconName="calendar"
                  dateString={emptyDay ? getSectionTitle(emptyDay) : undefined}
                  placeholderTitle={t('services:noServicesFound')}
                  placeholderSubTitle={t('services:filterCombinationErrMsg')}
                  linkButton={t('services:filterAgain')}
                  linkButtonAction={screen.openFilter}
                />
              </View>
            ) : null}
          </View>
        </>
      )}
    </Page>
  );
}

/**
 * `cover` fills the `list` container on all four sides. It needs a background because the rows are
 * still rendered beneath it.
 */
const useStyles = makeStyles((colors) => ({
  list: { flex: 1 },
  cover: { backgroundColor: colors.black[600], bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
}));
