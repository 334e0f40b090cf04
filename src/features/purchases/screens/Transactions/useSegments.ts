import { useMemo, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';

export enum SegmentId {
  INVOICES = 1,
  PURCHASES,
}

/** The kinds of papers that the club shows. */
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
  /** Holds for the segments that it was made among: others begin with their first again. */
  const [choice, setChoice] = useState({ segments, id: segments[0]?.id });
  const activeId = choice.segments === segments ? choice.id : segments[0]?.id;
  return { segments, activeId, choose: (id: SegmentId) => setChoice({ segments, id }) };
}
