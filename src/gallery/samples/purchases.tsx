/*
 * Collects preview entries for the purchase components: receipts, subscriptions, value cards,
 * tables and the dialogs around them. A small set of records is defined first and reused, with
 * entries spreading a record and overriding the fields that make their case. The records refer to
 * each other by id, so a subscription or card finds its product only while those ids agree.
 * Components that need a live selection are wrapped in a small stateful component, dialogs are
 * opened through OpenedByButton, and the remaining callbacks do nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MDateRangeSelectModal } from '@/features/purchases/components/MDateRangeSelectModal/MDateRangeSelectModal';
import { MEventItemsForReceipt } from '@/features/purchases/components/MEventItemsForReceipt/MEventItemsForReceipt';
import { MGroupActivityItemsForReceipt } from '@/features/purchases/components/MGroupActivityItemsForReceipt/MGroupActivityItemsForReceipt';
import { MMySubscription } from '@/features/purchases/components/MMySubscription/MMySubscription';
import { MMySubscriptionCard } from '@/features/purchases/components/MMySubscriptionCard/MMySubscriptionCard';
import { MMyValueCards } from '@/features/purchases/components/MMyValueCards/MMyValueCards';
import { MSegmentController } from '@/features/purchases/components/MSegmentController/MSegmentController';
import { MServiceItemsForReceipt } from '@/features/purchases/components/MServiceItemsForReceipt/MServiceItemsForReceipt';
import { MStatusTag } from '@/features/purchases/components/MStatusTag/MStatusTag';
import { MSubscription } from '@/features/purchases/components/MSubscription/MSubscription';
import { MTable } from '@/features/purchases/components/MTable/MTable';
import { MTableRow } from '@/features/purchases/components/MTableRow/MTableRow';
import { MValueCard } from '@/features/purchases/components/MValueCard/MValueCard';
import { MValueCardAddedSuccessModal } from '@/features/purchases/components/MValueCardAddedSuccessModal/MValueCardAddedSuccessModal';
import { MValueCardDetailAddToCart } from '@/features/purchases/components/MValueCardDetailAddToCart/MValueCardDetailAddToCart';
import { MValueCardItem } from '@/features/purchases/components/MValueCardItem/MValueCardItem';
import { MValueCardItemForProduct } from '@/features/purchases/components/MValueCardItemForProduct/MValueCardItemForProduct';
import { MValueCardProductList } from '@/features/purchases/components/MValueCardProductList/MValueCardProductList';
import { MValueCardsForReceipt } from '@/features/purchases/components/MValueCardsForReceipt/MValueCardsForReceipt';
import { defaultDarkTheme } from '@/foundation/config/theme';
import type {
  CustomerSubscription,
  CustomerValueCard,
  SubscriptionProduct,
  ValueCardProduct,
} from '@/foundation/models/records';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

/**
 * Takes the amount in hundredths of a krona, as the records store it: sek(59500) is 595 kr. For
 * whole kronor use kronor, which multiplies by 100.
 */
const sek = (amount: number) => ({ amount, currency: 'SEK' });

/**
 * The common part of a receipt line. The event, class, service and gift card entries spread it and
 * add what their kind needs, so a change here shows in all four.
 */
const item = { id: 1, product: { id: 1, name: 'Massage, 45 minutes' }, quantity: 1, price: sek(59500) };

/**
 * Forty-five minutes, to agree with the name of the massage. The times are in UTC; shown in
 * Swedish time, one hour ahead in early March, they read 10:00 to 10:45.
 */
const duration = { start: '2027-03-09T09:00:00.000Z', end: '2027-03-09T09:45:00.000Z' };

/**
 * Taken from the dark theme when the module loads, so the tag colours here do not follow a change
 * of theme.
 */
const { accent } = defaultDarkTheme.colors;

const noop = () => undefined;

/**
 * The state holds the id of a segment, not its position, so it starts at 1 for Invoices.
 * onSegmentChange is the setter itself and so has to be called with the id of the pressed segment.
 */
function StatefulSegments() {
  const [active, setActive] = useState(1);
  const segments = [
    { id: 1, name: 'Invoices' },
    { id: 2, name: 'Purchases' },
  ];
  return <MSegmentController segments={segments} activeSegmentId={active} onSegmentChange={setActive} />;
}

/**
 * Gives ids 1 to 4 and the dates 03/01/2027 to 03/04/2027. The zero before the day is literal, so
 * the pattern holds for up to nine rows. The cells follow the order of headers and columns, and
 * the tag carries a key because it is an element inside an array.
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
 * Id 0 keeps the header apart from the rows, which start at 1.
 */
const headers = { id: 0, data: ['Date', 'Amount', ''] };

/**
 * One share for each column. Out of a total of 5 they come to 30%, 30% and 40%, with the widest
 * left for the status tag.
 */
const columns = [1.5, 1.5, 2];

/**
 * Takes whole kronor and stores hundredths, so kronor(299) becomes an amount of 29900.
 */
const kronor = (amount: number) => ({ amount: amount * 100, currency: 'SEK' });

/**
 * Points to goldProduct through product id 1. The SIGN_CONTRACT action makes this the subscription
 * that still waits for something from the member; the second one in the MMySubscription entry
 * clears it.
 */
const gold: CustomerSubscription = {
  id: 1,
  subscriptionProduct: { id: 1, name: 'Gold' },
  businessUnit: { id: 1, name: 'Apple Yard' },
  start: '2026-01-01',
  boundUntil: '2027-06-30',
  debitedUntil: '2027-03-31',
  price: kronor(299),
  terminationTime: { numberOf: 3, unit: 'MONTH' },
  statuses: [],
  actions: ['SIGN_CONTRACT'],
};

const goldProduct: SubscriptionProduct = {
  id: 1,
  name: 'Gold',
  description: '<p>Train as often as you like, at every club and at any time, with a friend on Sundays.</p>',
  assets: [],
  priceWithInterval: { price: kronor(299) },
  allowedToOrder: true,
  debitMethod: 'DIRECT_DEBIT_SE',
};

/**
 * A card that counts visits: type UNIT goes with unitsLeft. A card of money has type AMOUNT and
 * amountLeft instead, so a variant has to change the type and both balance fields together.
 */
const tenVisits: CustomerValueCard = {
  id: 1,
  number: '0101',
  type: 'UNIT',
  unitsLeft: 7,
  isValid: true,
  validForProducts: [],
  valueCardProduct: { id: 1, name: 'Ten visits' },
};

/**
 * The catalogue side of tenVisits, tied to it by id 1. It has a fixed price and allows no amount
 * of the buyer's choice.
 */
const tenVisitsProduct: ValueCardProduct = {
  id: 1,
  name: 'Ten visits',
  description: '',
  assets: [],
  price: kronor(900),
  allowOptionalAmount: false,
  requirePersonConnectionOnInternet: false,
};

/**
 * Keeps at most one card selected, since activating one replaces the other and deactivating sets
 * null. Cards are compared by id because the second is a new object on every render, so comparing
 * references would fail. With nothing selected, selected?.id is undefined and matches neither
 * card. setSelected is passed directly and relies on being called with the card itself.
 */
function StatefulValueCardItems() {
  const [selected, setSelected] = useState<CustomerValueCard | null>(null);
  return (
    <View style={{ gap: 10 }}>
      {[tenVisits, { ...tenVisits, id: 2, valueCardProduct: { id: 2, name: 'Gruppträning och simning i Malmö' } }].map(
        (card) => (
          <MValueCardItemForProduct
            key={card.id}
            title={card.valueCardProduct.name}
            giftCard={card}
            giftCardBalance="7 units"
            validUntil="2027-12-31"
            reservationsForOrder={[]}
            forceSelect={card.id === selected?.id}
            activateValueCard={setSelected}
            deactivateValueCard={() => setSelected(null)}
            isActivateLoading={false}
            isDeactivateLoading={false}
            loading={false}
          />
        ),
      )}
    </View>
  );
}

/**
 * The props shared by the MValueCardItem entries. They are spread first, so a prop written after
 * the spread, such as activated, wins.
 */
const cardItem = { title: 'Ten visits', balance: '7 units', activated: false, loading: false, onPress: noop };

export const samples: Samples = {
  MDateRangeSelectModal: [
    {
      title: 'for the invoices and purchases of a period',
      // Both answers only close the dialog; the chosen dates are not kept.
      Preview: () => (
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
  MEventItemsForReceipt: [
    {
      title: 'one event',
      // The order line names its event by id alone, and the time comes from the entry in events
      // with the same id. Both must stay 1 for the two to meet.
      Preview: () => (
        <MEventItemsForReceipt
          eventOrderItems={[{ ...item, event: { id: 1 }, businessUnit: { id: 1 }, participants: [] }]}
          events={[{ id: 1, eventProduct: { id: 1, name: '' }, duration }]}
          businessUnit="Kobalune Södermalm"
        />
      ),
    },
  ],
  MGroupActivityItemsForReceipt: [
    {
      title: 'one class',
      Preview: () => (
        <MGroupActivityItemsForReceipt
          groupActivities={[{ ...item, duration, groupActivityItemId: 1 }]}
          businessUnit="Kobalune Södermalm"
        />
      ),
    },
  ],
  MMySubscription: [
    {
      title: 'one to sign, one unknown to the catalogue',
      // The first subscription has its product in the list. The second refers to product 9, which
      // is not there, and so shows what is left when the catalogue has no description to offer. It
      // also gets its own id, 2, to remain distinct from the first.
      Preview: () => (
        <MMySubscription
          subscriptions={[gold, { ...gold, id: 2, subscriptionProduct: { id: 9, name: 'Silver' }, actions: [] }]}
          subscriptionProducts={[goldProduct]}
          onPressReadMore={noop}
        />
      ),
    },
  ],
  MMySubscriptionCard: [
    {
      title: 'with a short description',
      Preview: () => (
        <MMySubscriptionCard
          title="Gold"
          description="All clubs"
          rate="299 kr"
          image={null}
          onPressReadMore={noop}
          onPressActionButton={noop}
        />
      ),
    },
  ],
  MMyValueCards: [
    {
      title: 'of units and of money',
      // The second card turns tenVisits into one of money: unitsLeft is explicitly set to
      // undefined, because the spread would otherwise carry over the 7, and amountLeft is 250 kr,
      // stored as 25000. Both still belong to the same product.
      Preview: () => (
        <MMyValueCards
          valueCards={[
            { ...tenVisits, validUntil: '2027-12-31' },
            { ...tenVisits, id: 2, type: 'AMOUNT', unitsLeft: undefined, amountLeft: kronor(250) },
          ]}
          valueCardProducts={[tenVisitsProduct]}
        />
      ),
    },
  ],
  MSegmentController: [{ title: 'two segments', Preview: StatefulSegments }],
  MServiceItemsForReceipt: [
    {
      title: 'one service',
      Preview: () => <MServiceItemsForReceipt services={[{ ...item, duration }]} businessUnit="Kobalune Södermalm" />,
    },
  ],
  MStatusTag: [
    { title: 'with a dot', Preview: () => <MStatusTag hasLeftDot text="Paid" textColor={accent[2300]} /> },
    { title: 'plain', Preview: () => <MStatusTag text="Past due date" textColor={accent[1300]} /> },
  ],
  MSubscription: (['ACTION REQUIRED', 'ACTIVE', 'FROZEN', 'CANCELLED'] as const).map((status) => ({
    title: status,
    // One entry per status, with the status as its title. A cancelled subscription gets no
    // interval and no menu, while the other three are charged by the month. The freeze period is
    // passed for every status, not only for FROZEN. The const assertion on the list keeps the
    // statuses as literal types instead of widening them to string.
    Preview: () => (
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
        onPressReadMore={noop}
        onPressActionMenu={noop}
      />
    ),
  })),
  MTable: [
    {
      title: 'rows that open',
      // The fixed height bounds the table inside a page that has no height of its own to give it.
      // The expanded view takes no argument, so every row opens to the same tag.
      Preview: () => (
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
      // tableData is left out altogether instead of being passed as an empty array, so this covers
      // a table that has not been given any rows.
      Preview: () => (
        <View style={{ height: 200 }}>
          <MTable headers={headers} emptyPlaceHolder={<MListEmptyCard placeholderTitle="Nothing" iconName="inbox" />} />
        </View>
      ),
    },
  ],
  MTableRow: [
    {
      title: 'a row that leads on',
      Preview: () => (
        <MTableRow rowData={{ id: 1, data: ['5512', '595 kr', '03/01/2027'] }} onRowClick={noop} showRightArrow />
      ),
    },
  ],
  MValueCard: [
    {
      title: 'with a long name',
      Preview: () => (
        <MValueCard
          title="Gruppträning och simning i Malmö"
          balance="Balance - 7 pcs"
          price="1900 kr"
          expiry="12/31/2027"
          image={null}
        />
      ),
    },
  ],
  MValueCardAddedSuccessModal: [
    {
      title: 'after the second card',
      Preview: () => (
        <OpenedByButton title="Add to cart">
          {(isOpen, close) => (
            <MValueCardAddedSuccessModal isOpen={isOpen} onClose={close} goToCart={close} itemsCount={2} />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MValueCardDetailAddToCart: [false, true].map((selected) => ({
    title: selected ? 'in the cart' : 'on sale',
    // Makes two entries from one flag: false gives the card on sale, true the one in the cart.
    // addToCart does nothing, so pressing the button does not lead from one state to the other.
    Preview: () => (
      <MValueCardDetailAddToCart
        valueCard={tenVisitsProduct}
        addToCart={noop}
        selected={selected}
        setOptionalAmountValidation={noop}
      />
    ),
  })),
  MValueCardItem: [
    { title: 'can pay', Preview: () => <MValueCardItem {...cardItem} /> },
    {
      title: 'applied',
      // activated stands after the spread and so overrides the false in cardItem. Placed before
      // it, it would have no effect.
      Preview: () => (
        <MValueCardItem
          {...cardItem}
          activated
          message={{ type: 'success', text: 'Successfully added to the order' }}
        />
      ),
    },
    {
      title: 'refused, with its validity',
      Preview: () => (
        <MValueCardItem
          {...cardItem}
          validUntil="2027-12-31"
          message={{ type: 'error', text: 'Value card not found.' }}
        />
      ),
    },
    { title: 'cannot pay for this order', Preview: () => <MValueCardItem {...cardItem} canUse={false} /> },
  ],
  MValueCardItemForProduct: [{ title: 'two to choose from', Preview: StatefulValueCardItems }],
  MValueCardProductList: [
    {
      title: 'with a fixed and an open amount',
      // The second product replaces the fixed price with null and allows an amount of the buyer's
      // choice. The two fields belong together, and the new id keeps the products distinct in the
      // list.
      Preview: () => (
        <MValueCardProductList
          data={[tenVisitsProduct, { ...tenVisitsProduct, id: 2, price: null, allowOptionalAmount: true }]}
          addedToCart={false}
          pressReadMore={noop}
          onSelect={noop}
        />
      ),
    },
  ],
  MValueCardsForReceipt: [
    {
      title: 'two cards of one kind',
      // The number serves as both id and price: 200 gives id 200 and sek(20000), which is 200 kr.
      // The spread comes first so that these fields replace those of the massage. Both lines share
      // product 1, which makes them two cards of one kind, told apart only by id and amount.
      Preview: () => (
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
};
