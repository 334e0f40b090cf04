import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { column } from '@/ui-kit/util/readableWidth';
import { MSegmentController } from '../../components/MSegmentController/MSegmentController';
import { NoPapers } from '../../components/NoTransactions/NoTransactions';
import { Invoices } from './Invoices';
import { Purchases } from './Purchases';
import { SegmentId, useSegments } from './useSegments';

const tabs = { [SegmentId.INVOICES]: Invoices, [SegmentId.PURCHASES]: Purchases };

/** The member's invoices and receipts, each kind in a tab that starts afresh when it is opened. */
export function Transactions() {
  const { t } = useTranslation('transactions');
  const { segments, activeId, choose } = useSegments();
  const Tab = activeId ? tabs[activeId] : NoPapers;
  return (
    <Page title={t('transactions').toUpperCase()}>
      <View style={styles.segments}>
        {segments.length > 1 ? (
          <MSegmentController segments={segments} activeSegmentId={activeId} onSegmentChange={choose} />
        ) : (
          <LightText accessibilityRole="header" type="primarySmBoldUpper" title={segments[0]?.name} />
        )}
      </View>
      <Tab />
    </Page>
  );
}

const styles = StyleSheet.create({ segments: { ...column, paddingBottom: 16, paddingHorizontal: 16 } });
