/*
 * Shows the events that `useEvents` delivers, already grouped into sections, with one header per
 * section. Pressing a row calls the hook's `openEvent`, and pressing the page title calls
 * `openCategory`. The same `load` serves both pulling down and the button on the error card.
 */
import { SectionList, StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { DayHeader } from '@/ui-kit/dates/DayList/DayHeader';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { EventRow } from './EventRow';
import { useEvents } from './useEvents';

/** Lists the upcoming events of a facility by day. */
export function Events() {
  const { t } = useTranslation();
  const { name, facilityName, sections, products, openEvent, openCategory, ...screen } = useEvents();
  // The page's own loading state covers only the time before something has loaded. Later reloads
  // keep the list visible and show just the refresh control. After a failure the error card sits
  // above the rows, and the "no events" card is held back, because an empty list then doesn't
  // prove that there are no events.
  const { isLoading, hasFailed, hasLoaded, load } = screen;
  return (
    <Page
      title={name.toUpperCase()}
      header={{ isInfoIconContain: true, onClickTitle: openCategory }}
      isLoading={isLoading && !hasLoaded}
      loadingText={t('common:fetchingEvents')}
    >
      <SectionList
        contentContainerStyle={styles.list}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={
          hasFailed ? null : (
            <MListEmptyCard
              iconName="calendar"
              placeholderTitle={t('events:noEventsFound')}
              placeholderSubTitle={t('events:noEventsFoundDescription')}
            />
          )
        }
        ListHeaderComponent={hasFailed ? <LoadErrorCard onTryAgain={load} /> : null}
        refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={load} />}
        renderItem={({ item }) => (
          <EventRow event={item} facilityName={facilityName} products={products} onPress={openEvent} />
        )}
        renderSectionHeader={({ section }) => <DayHeader title={section.title} />}
        sections={sections}
        stickySectionHeadersEnabled={false}
        testID={getTestID('event_items_list')}
      />
    </Page>
  );
}

/**
 * `flexGrow: 1` lets the content fill the height of the list even when there are few rows or none.
 */
const styles = StyleSheet.create({ list: { ...readableWidth, flexGrow: 1, paddingHorizontal: 16 } });
