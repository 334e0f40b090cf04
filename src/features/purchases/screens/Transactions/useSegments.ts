import { useMemo, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';

export enum SegmentId {
  INVOICES = 1,
  PURCHASES,
}

/** Provides the tabs for invoices and receipts. The club can turn off either of them in its settings. */
export function useSegments() {
  const { t } = useTranslation('transactions');
  const showsInvoices = Boolean(useSetting('showInvoicesPage')) && feature(Feature.INVOICES).enabled;
  const showsReceipts = Boolean(useSetting('showReceipts')) && feature(Feature.PURCHASES).enabled;
  const segments = useMemo(
    () => [
      ...(showsInvoices ? [{ id: SegmentId.INVOICES, name: t('invoices') }] : []),
      ...(showsReceipts ? [{ id: SegmentId.PURCHASES, name: t('purchases') }] : []),
    ],
    [showsInvoices, showsReceipts, t],
  );
  /** The selected tab, with the list of tabs that it was selected from. If that list changes, the first tab is selected
   * again. */
  const [selection, setSelection] = useState({ segments, id: segments[0]?.id });
  const activeId = selection.segments === segments ? selection.id : segments[0]?.id;
  return { segments, activeId, selectTab: (id: SegmentId) => setSelection({ segments, id }) };
}
