/*
 * Chooses between the tabs that useSegments offers. With two tabs there is a switch, with one its
 * name is a plain heading, and with none the page shows the placeholder for no transactions.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MSegmentController } from '../../components/MSegmentController/MSegmentController';
import { NoTransactions } from '../../components/NoTransactions/NoTransactions';
import { Invoices } from './Invoices';
import { Purchases } from './Purchases';
import { SegmentId, useSegments } from './useSegments';

/**
 * The tabs are different component types, so React unmounts one when the other is selected, and
 * its state is lost.
 */
const tabs = { [SegmentId.INVOICES]: Invoices, [SegmentId.PURCHASES]: Purchases };

/** Shows the member's invoices and receipts in two tabs. Switching to a tab resets the filters there. */
export function Transactions() {
  const { t } = useTranslation('transactions');
  const { segments, activeId, selectTab } = useSegments();
  // activeId is undefined if both tabs are turned off. The truth test works because the ids start
  // at 1; an id of 0 would be taken for no tab.
  const Tab = activeId ? tabs[activeId] : NoTransactions;
  return (
    <Page title={t('transactions').toUpperCase()}>
      <View style={styles.segments}>
        {segments.length > 1 ? (
          <MSegmentController segments={segments} activeSegmentId={activeId} onSegmentChange={selectTab} />
        ) : (
          <LightText accessibilityRole="header" type="primarySmBoldUpper" title={segments[0]?.name} />
        )}
      </View>
      <Tab />
    </Page>
  );
}

/**
 * The side padding matches that of the tabs below.
 */
const styles = StyleSheet.create({ segments: { ...readableWidth, paddingBottom: 16, paddingHorizontal: 16 } });
