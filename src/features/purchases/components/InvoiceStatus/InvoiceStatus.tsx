/*
 * Turns an invoice's status into a coloured tag by looking up its text and colour in one table.
 */
import { InvoiceStatusKey } from '@/foundation/config/enums';
import type { ThemeColors } from '@/foundation/config/theme';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MStatusTag } from '../MStatusTag/MStatusTag';

/**
 * The colour is a function, because the theme's colours are known only during render.
 */
type StatusStyle = { text: TranslationKey; getColor: (colors: ThemeColors) => string };

/**
 * The `Record` type demands an entry for each status, so a new one doesn't compile until it is
 * added here.
 */
const statusStyles: Record<InvoiceStatusKey, StatusStyle> = {
  [InvoiceStatusKey.UNPAID]: { text: 'transactions:unPaidStatus', getColor: ({ accent }) => accent[2200] },
  [InvoiceStatusKey.PAID]: { text: 'transactions:paidStatus', getColor: ({ accent }) => accent[2300] },
  [InvoiceStatusKey.PAST_DUE_DATE]: {
    text: 'transactions:pastDueDateStatus',
    getColor: ({ accent }) => accent[1300],
  },
  [InvoiceStatusKey.PENDING]: { text: 'transactions:pendingStatus', getColor: ({ gray }) => gray[400] },
  [InvoiceStatusKey.UNKNOWN]: { text: 'transactions:unknownStatus', getColor: ({ gray }) => gray[300] },
};

export function InvoiceStatus({ status }: { status: InvoiceStatusKey }) {
  const { t } = useTranslation();
  const colors = useThemeColors();
  // For `PAID`, this gives the text `transactions:paidStatus` and the colour `accent[2300]`. A
  // value outside the enum would throw here.
  const { text, getColor } = statusStyles[status];
  return <MStatusTag hasLeftDot text={t(text)} textColor={getColor(colors)} />;
}
