/*
 * Supplies samples of the value card and subscription components, by component name. A few typed
 * records serve as the base, and samples derive variants from them by spreading and overriding,
 * which leaves the base untouched. Records are tied together by product id, so ids must be changed
 * in pairs. Only the list of selectable cards keeps state here; the modal gets its open flag and
 * close function from OpenedByButton.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MMySubscription } from '@/features/purchases/components/MMySubscription/MMySubscription';
import { MMySubscriptionCard } from '@/features/purchases/components/MMySubscriptionCard/MMySubscriptionCard';
import { MMyValueCards } from '@/features/purchases/components/MMyValueCards/MMyValueCards';
import { MValueCard } from '@/features/purchases/components/MValueCard/MValueCard';
import { MValueCardAddedSuccessModal } from '@/features/purchases/components/MValueCardAddedSuccessModal/MValueCardAddedSuccessModal';
import { MValueCardDetailAddToCart } from '@/features/purchases/components/MValueCardDetailAddToCart/MValueCardDetailAddToCart';
import { MValueCardItem } from '@/features/purchases/components/MValueCardItem/MValueCardItem';
import { MValueCardItemForProduct } from '@/features/purchases/components/MValueCardItemForProduct/MValueCardItemForProduct';
import { MValueCardProductList } from '@/features/purchases/components/MValueCardProductList/MValueCardProductList';
import type {
  CustomerSubscription,
  CustomerValueCard,
  SubscriptionProduct,
  ValueCardProduct,
} from '@/foundation/models/records';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

/**
 * A card counted in units. Variants of it need their own id, because the lists hold several at
 * once.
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
const press = () => undefined;
/**
 * Base props for the MValueCardItem samples. With no message and no canUse it is the plain state,
 * to which the others add one or two props.
 */
const item = { title: 'Ten visits', balance: '7 units', activated: false, loading: false, onPress: press };

/**
 * Holds the chosen card, or null, so at most one is selected and choosing the second replaces the
 * first. Cards are compared by id because the second is a new object on each render and would not
 * equal the stored one. With nothing chosen, selected?.id is undefined and matches neither.
 */
function Selectable() {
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
 * Takes whole kronor and stores hundredths: kronor(299) gives the amount 29900.
 */
const kronor = (amount: number) => ({ amount: amount * 100, currency: 'SEK' });
/**
 * Sold at a fixed price of 900 kr. The product list sample turns a copy into one with an open
 * amount.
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
 * Its subscriptionProduct id 1 is that of goldProduct, which is how the two belong together. The
 * SIGN_CONTRACT action makes it the one to sign.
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

export const samples: Samples = {
  MMySubscription: [
    {
      title: 'one to sign, one unknown to the catalogue',
      // The second subscription points to product 9, which is not in subscriptionProducts, so it
      // has only its own name to go by. Its empty actions leave nothing to sign.
      Draw: () => (
        <MMySubscription
          subscriptions={[gold, { ...gold, id: 2, subscriptionProduct: { id: 9, name: 'Silver' }, actions: [] }]}
          subscriptionProducts={[goldProduct]}
          onPressReadMore={press}
        />
      ),
    },
  ],
  MMySubscriptionCard: [
    {
      title: 'with a short description',
      Draw: () => (
        <MMySubscriptionCard
          title="Gold"
          description="All clubs"
          rate="299 kr"
          image={null}
          onPressReadMore={press}
          onPressActionButton={press}
        />
      ),
    },
  ],
  MMyValueCards: [
    {
      title: 'of units and of money',
      // The second card is of money, so unitsLeft is set to undefined on purpose: the spread would
      // otherwise carry over the 7 units. Its amountLeft is 250 × 100 = 25000. It also has no
      // validUntil, unlike the first.
      Draw: () => (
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
  MValueCard: [
    {
      title: 'with a long name',
      Draw: () => (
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
      // The child is a function that receives the open flag and a close function. Going to the
      // cart just closes the modal too, as there is no cart to go to.
      Draw: () => (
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
    // Made once for false and once for true, so the two samples differ in nothing but selected and
    // their title.
    Draw: () => (
      <MValueCardDetailAddToCart
        valueCard={tenVisitsProduct}
        addToCart={press}
        selected={selected}
        setOptionalAmountValidation={press}
      />
    ),
  })),
  MValueCardProductList: [
    {
      title: 'with a fixed and an open amount',
      // The copy has a null price together with allowOptionalAmount, so the buyer names the
      // amount; the first has a price and no choice.
      Draw: () => (
        <MValueCardProductList
          data={[tenVisitsProduct, { ...tenVisitsProduct, id: 2, price: null, allowOptionalAmount: true }]}
          addedToCart={false}
          pressReadMore={press}
          onSelect={press}
        />
      ),
    },
  ],
  MValueCardItem: [
    { title: 'can pay', Draw: () => <MValueCardItem {...item} /> },
    {
      title: 'applied',
      // activated must follow the spread, since item sets it to false.
      Draw: () => (
        <MValueCardItem {...item} activated message={{ type: 'success', text: 'Successfully added to the order' }} />
      ),
    },
    {
      title: 'refused, with its validity',
      // Stays not activated, as item has it, and adds an error message and an end date.
      Draw: () => (
        <MValueCardItem {...item} validUntil="2027-12-31" message={{ type: 'error', text: 'Value card not found.' }} />
      ),
    },
    { title: 'cannot pay for this order', Draw: () => <MValueCardItem {...item} canUse={false} /> },
  ],
  MValueCardItemForProduct: [{ title: 'two to choose from', Draw: Selectable }],
};
