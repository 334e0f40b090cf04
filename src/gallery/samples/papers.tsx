/*
 * Collects samples of what a member sees about purchases: receipts, orders, fees, subscriptions,
 * tables and the choice of a period. The constants at the top are shared by several samples and
 * agree with one another, so an amount changed in one place has to be followed in the others. Some
 * components take amounts as objects in hundredths and others take finished text such as "595 kr",
 * and the samples supply whichever form is asked for. Each `Draw` builds its element when called;
 * only the segment control and the modal need state to be operated.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MDateRangeSelectModal } from '@/features/purchases/components/MDateRangeSelectModal/MDateRangeSelectModal';
import { MEventItemsForReceipt } from '@/features/purchases/components/MEventItemsForReceipt/MEventItemsForReceipt';
import { MGroupActivityItemsForReceipt } from '@/features/purchases/components/MGroupActivityItemsForReceipt/MGroupActivityItemsForReceipt';
import { MSegmentController } from '@/features/purchases/components/MSegmentController/MSegmentController';
import { MServiceItemsForReceipt } from '@/features/purchases/components/MServiceItemsForReceipt/MServiceItemsForReceipt';
import { MStatusTag } from '@/features/purchases/components/MStatusTag/MStatusTag';
import { MSubscription } from '@/features/purchases/components/MSubscription/MSubscription';
import { MTable } from '@/features/purchases/components/MTable/MTable';
import { MTableRow } from '@/features/purchases/components/MTableRow/MTableRow';
import { MValueCardsForReceipt } from '@/features/purchases/components/MValueCardsForReceipt/MValueCardsForReceipt';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { MCustomer } from '@/ui-kit/papers/MCustomer/MCustomer';
import { MFacilityDetails } from '@/ui-kit/papers/MFacilityDetails/MFacilityDetails';
import { MNoShowFeeDetails } from '@/ui-kit/papers/MNoShowFeeDetails/MNoShowFeeDetails';
import { MOrderDetails } from '@/ui-kit/papers/MOrderDetails/MOrderDetails';
import { MPaidInfo } from '@/ui-kit/papers/MPaidInfo/MPaidInfo';
import { MReceiptDetails } from '@/ui-kit/papers/MReceiptDetails/MReceiptDetails';
import { MReceiptItem } from '@/ui-kit/papers/MReceiptItem/MReceiptItem';
import { MReceiptItemList } from '@/ui-kit/papers/MReceiptItemList/MReceiptItemList';
import { MReceiptTotalInfo } from '@/ui-kit/papers/MReceiptTotalInfo/MReceiptTotalInfo';
import { MSellerDetails } from '@/ui-kit/papers/MSellerDetails/MSellerDetails';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

const { accent } = defaultDarkTheme.colors;
/**
 * Builds an amount in hundredths of a krona: `sek(59500)` stands beside the text "595 kr" in the
 * samples below. Passing whole kronor would make a price a hundred times too small.
 */
const sek = (amount: number) => ({ amount, currency: 'SEK' });
/**
 * The base of the service, class, event and value card samples, which spread it and then add or
 * replace fields.
 */
const item = { id: 1, product: { id: 1, name: 'Massage, 45 minutes' }, quantity: 1, price: sek(59500) };
/**
 * Both times are in UTC, as the `Z` says, and lie 45 minutes apart to agree with the product name
 * in `item`. The clock time shown can differ with the time zone if a component converts to local
 * time.
 */
const duration = { start: '2027-03-09T09:00:00.000Z', end: '2027-03-09T09:45:00.000Z' };
/**
 * The first sum fits the total of 595 kr with tax included: 595 × 25 / 125 = 119, written as
 * 11900. The second entry is there to give the list more than one rate.
 */
const vatSums = [
  { rate: 25, amount: sek(11900) },
  { rate: 6, amount: sek(1245) },
];
/**
 * The two parts add up to the total that is shown with them: 50000 + 9500 = 59500, or 595 kr.
 */
const payments = [
  { id: 1, paymentMethod: 'Swish', amount: sek(50000) },
  { id: 2, paymentMethod: 'Presentkort', amount: sek(9500) },
];
/**
 * Holds finished text throughout, including the price, because `MReceiptItem` and
 * `MReceiptItemList` are given strings here and not `sek` amounts.
 */
const membership = {
  title: 'All facilities, day and evening',
  description: '1 pcs',
  price: '499 kr',
  boundUntil: '03/01/2028',
};
/**
 * Makes four rows with ids 1 to 4 and dates from 03/01/2027 to 03/04/2027. The zero before the day
 * is fixed text, so the dates are well formed for up to nine rows; a tenth would read 03/010/2027.
 * The tag has a `key` because it is an element inside an array, where React asks for one.
 */
const rows = Array.from({ length: 4 }, (_, index) => ({
  id: index + 1,
  data: [
    `03/0${index + 1}/2027`,
    '1 299.5 kr',
    <MStatusTag key="status" hasLeftDot text="Unpaid" textColor={accent[2200]} />,
  ],
}));
/**
 * Has the same shape as a row, with one heading for each of the three cells. Its id is 0, which
 * keeps it apart from the row ids, as they start at 1.
 */
const headers = { id: 0, data: ['Date', 'Amount', ''] };
/**
 * One number for each column, in the order of the cells. Read as flex shares of 5 in all, they
 * give 30, 30 and 40 percent of the width, the most going to the column with the tag.
 */
const columns = [1.5, 1.5, 2];
const press = () => undefined;

/**
 * Keeps the active segment in state so that the control can be switched in the gallery. The
 * starting value 1 is the id of a segment, not its position, and has to match one of the ids in
 * `segments`.
 */
function Segments() {
  const [active, setActive] = useState(1);
  const segments = [
    { id: 1, name: 'Invoices' },
    { id: 2, name: 'Purchases' },
  ];
  return <MSegmentController segments={segments} activeSegmentId={active} onSegmentChange={setActive} />;
}

export const samples: Samples = {
  MReceiptDetails: [
    {
      title: 'the head of a receipt',
      Draw: () => <MReceiptDetails date="03/01/2027" orderNumber="100234" paymentMethod="Swish" receiptNumber="5512" />,
    },
  ],
  MOrderDetails: [
    {
      title: 'an order to pay later',
      Draw: () => <MOrderDetails date="03/01/2027 10:00 AM" orderNumber="100234" facilityName="Kobalune Södermalm" />,
    },
  ],
  MFacilityDetails: [
    { title: 'a facility', Draw: () => <MFacilityDetails facility={{ id: 1, name: 'Kobalune Södermalm' }} /> },
  ],
  MNoShowFeeDetails: [{ title: 'one fee', Draw: () => <MNoShowFeeDetails price="100 kr" quantity={1} /> }],
  MSellerDetails: [
    {
      title: 'who sold',
      // The seller is written in braces because a quoted JSX attribute does not read `\n` as a
      // line break; without them the backslash and the letter would be shown as they are.
      Draw: () => (
        <MSellerDetails
          seller={'Kobalune Friskvård AB \nGötgatan 78 118 30 Stockholm \nSweden '}
          vatNumber="556677-8899"
          email="receipts.and.invoices@kobalune.test"
          phoneNumber="+46 812345678"
        />
      ),
    },
  ],
  MCustomer: [
    {
      title: 'who bought',
      Draw: () => (
        <MCustomer
          name="Anna-Karin Lindström-Björkhagen"
          customerNumber="10042"
          email="anna-karin.lindstrom@otter.test"
          mobileNumber="+46 701234567"
          address="Ringvägen 100 118 60 Stockholm Sweden"
        />
      ),
    },
  ],
  MReceiptTotalInfo: [
    { title: 'two rates', Draw: () => <MReceiptTotalInfo total="595 kr" vatSums={vatSums} /> },
    {
      title: 'with an alternative currency',
      // Both totals arrive as finished text, brackets included, so nothing is converted here and
      // the figures need not follow a real rate.
      Draw: () => (
        <MReceiptTotalInfo
          total="595 kr"
          vatSums={vatSums}
          totalInAlternativePrice="(4483.03 HRK)"
          defaultCurrencyCode="EUR"
        />
      ),
    },
  ],
  MPaidInfo: [{ title: 'by two means', Draw: () => <MPaidInfo total="595 kr" payments={payments} /> }],
  MReceiptItem: [{ title: 'a membership', Draw: () => <MReceiptItem {...membership} /> }],
  MReceiptItemList: [
    {
      title: 'memberships',
      Draw: () => (
        <MReceiptItemList
          heading="Subscriptions"
          receiptItems={[membership, { title: 'Towel', description: '2 pcs', price: '98 kr' }]}
        />
      ),
    },
  ],
  MServiceItemsForReceipt: [
    {
      title: 'one service',
      // `duration` is added beside the fields of `item`; the shared object itself is left
      // unchanged by the spread.
      Draw: () => <MServiceItemsForReceipt services={[{ ...item, duration }]} businessUnit="Kobalune Södermalm" />,
    },
  ],
  MGroupActivityItemsForReceipt: [
    {
      title: 'one class',
      Draw: () => (
        <MGroupActivityItemsForReceipt
          groupActivities={[{ ...item, duration, groupActivityItemId: 1 }]}
          businessUnit="Kobalune Södermalm"
        />
      ),
    },
  ],
  MEventItemsForReceipt: [
    {
      title: 'one event',
      // The order item and the entry in `events` both carry event id 1, and the duration sits on
      // the entry in `events`, not on the item. Keep the two ids equal when changing either.
      Draw: () => (
        <MEventItemsForReceipt
          eventOrderItems={[{ ...item, event: { id: 1 }, businessUnit: { id: 1 }, participants: [] }]}
          events={[{ eventProduct: { id: 1, name: '' }, duration }]}
          businessUnit="Kobalune Södermalm"
        />
      ),
    },
  ],
  MValueCardsForReceipt: [
    {
      title: 'two cards of one kind',
      // Makes one card for each price: 200 becomes id 200 with `sek(20000)`, and 500 becomes id
      // 500 with `sek(50000)`. The fields after `...item` replace its id, price and product, so
      // the spread has to come first; otherwise both cards would have id 1 and the price of the
      // massage. Both keep the same product, which makes them two of one kind.
      Draw: () => (
        <MValueCardsForReceipt
          valueCardItems={[200, 500].map((price) => ({
            ...item,
            id: price,
            price: sek(price * 100),
            product: { id: 1, name: 'Gift card' },
            validUntil: '2028-03-01',
          }))}
        />
      ),
    },
  ],
  MStatusTag: [
    { title: 'with a dot', Draw: () => <MStatusTag hasLeftDot text="Paid" textColor={accent[2300]} /> },
    { title: 'plain', Draw: () => <MStatusTag text="Past due date" textColor={accent[1300]} /> },
  ],
  MSubscription: (['ACTION REQUIRED', 'ACTIVE', 'FROZEN', 'CANCELLED'] as const).map((status) => ({
    title: status,
    // One sample for each status, with the status as its title. `as const` keeps the four strings
    // as literal types, so `status` is not widened to any string. `CANCELLED` is the exception in
    // two props: the other three get "month" as their interval and an enabled menu. The freeze
    // period is passed for each status, not just for `FROZEN`.
    Draw: () => (
      <MSubscription
        index={1}
        title="All facilities, day and evening"
        businessUnit="Kobalune Södermalm"
        boundUntil="03/01/2028"
        debitedUntil="03/31/2027"
        price="499 kr"
        interval={status === 'CANCELLED' ? '' : 'month'}
        status={status}
        menuEnabled={status !== 'CANCELLED'}
        image={null}
        freezePeriod={{ start: '2027-02-01', end: '2027-05-01' }}
        onPressReadMore={press}
        onPressActionMenu={press}
      />
    ),
  })),
  MSegmentController: [{ title: 'two segments', Draw: Segments }],
  MTableRow: [
    {
      title: 'a row that leads on',
      // Shows a row by itself, outside a table, so no headers or column ratios are passed.
      Draw: () => (
        <MTableRow rowData={{ id: 1, data: ['5512', '595 kr', '03/01/2027'] }} onRowClick={press} showRightArrow />
      ),
    },
  ],
  MTable: [
    {
      title: 'rows that open',
      // The headers, rows and ratios each have three entries and must stay in step.
      // `expandableView` is a function and ignores whatever it is called with, so each row opens
      // to the same content.
      Draw: () => (
        <View style={{ height: 300 }}>
          <MTable
            headers={headers}
            tableData={rows}
            coloumnsFlexRatio={columns}
            expandable
            expandableView={() => <MStatusTag text="More of it" textColor={accent[2300]} />}
            showRightArrow
          />
        </View>
      ),
    },
    {
      title: 'no rows',
      // `tableData` is left out, and what to show instead is passed as a ready element.
      Draw: () => (
        <View style={{ height: 200 }}>
          <MTable headers={headers} emptyPlaceHolder={<MListEmptyCard placeholderTitle="Nothing" iconName="inbox" />} />
        </View>
      ),
    },
  ],
  MDateRangeSelectModal: [
    {
      title: 'for the papers of a period',
      // `OpenedByButton` owns the open state and passes it to its child function together with
      // `close`. Applying and cancelling both just close the modal, so the chosen dates are not
      // kept.
      Draw: () => (
        <OpenedByButton title="Choose a period">
          {(isOpen, close) => (
            <MDateRangeSelectModal
              isOpenModal={isOpen}
              title="FILTER BY DATE"
              description="Select start and end date to filter your invoices and purchases."
              proceedButtonTitle="APPLY FILTER"
              onProceed={close}
              onCancel={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
};
