/*
 * Supplies states of the sign-up cards, cart items and facility, as titled Previews by component
 * name. Where a card reacts to presses, a small stateful component plays the part of the screen:
 * it holds the value, passes it down as props and changes it in the press handlers. The other
 * Previews render fixed props and keep nothing. The towel, price, image and long text are shared,
 * and samples vary them by spreading an object and then overriding single fields.
 */
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { MAdditionCard } from '@/features/sign-up/components/MAdditionCard/MAdditionCard';
import { MOtherItem } from '@/features/sign-up/components/MOtherItem/MOtherItem';
import { MOtherItemList } from '@/features/sign-up/components/MOtherItemList/MOtherItemList';
import { MSubscriptionCard } from '@/features/sign-up/components/MSubscriptionCard/MSubscriptionCard';
import { MYourCartItem } from '@/features/sign-up/components/MYourCartItem/MYourCartItem';
import { MYourCartItemList } from '@/features/sign-up/components/MYourCartItemList/MYourCartItemList';
import { MYourFacility } from '@/features/sign-up/components/MYourFacility/MYourFacility';
import type { ImageAsset } from '@/foundation/models/records';
import type { Samples } from '../types';

/**
 * The picture is bundled with the app, and its URI is looked up once, on load. require needs a
 * literal path, since the bundler resolves it at build time. Width and height are written by hand,
 * so they must be changed along with the picture.
 */
const image: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1170,
  imageHeight: 984,
  contentUrl: Asset.fromModule(require('@/assets/images/placeholders/service_image.png')).uri,
  focalPointX: 50,
  focalPointY: 50,
};

const longText =
  '<p>Train as often as you like, <b>every day of the week</b>, in all of our clubs. Classes, sauna and the climbing wall are part of it, and a friend may come along on Sundays.</p>';

/**
 * Starts unselected, and a press flips the flag. The card gets the new value back through its
 * selected prop.
 */
function StatefulSubscriptionCard() {
  const [selected, setSelected] = useState(false);
  return (
    <MSubscriptionCard
      title="Every Day"
      description={longText}
      period="per month"
      price="299 kr"
      image={image}
      bannerText="Most wanted"
      bannerBackgroundColor="#1e856c"
      selected={selected}
      onPressSelect={() => setSelected(!selected)}
    />
  );
}

const towel = {
  title: 'Towel Service',
  description: 'A fresh towel at every visit.',
  priceLabel: 'per month',
  price: '40 kr',
};

/**
 * Starts selected, so the button first reads its type as ADDED; one press makes it ADD. Both props
 * come from the same flag and so cannot disagree.
 */
function StatefulAdditionCard() {
  const [selected, setSelected] = useState(true);
  return (
    <MAdditionCard
      {...towel}
      label="Optional"
      selected={selected}
      buttonType={selected ? 'ADDED' : 'ADD'}
      onPressSelect={() => setSelected(!selected)}
    />
  );
}

/**
 * The count is the only state: selected follows from count > 0, and quantity is the count as text.
 * Minus stops at 0, since Math.max(0 - 1, 0) is 0, and going from 1 to 0 also deselects the card.
 * The title and description must come after the spread to replace those of the towel.
 */
function StatefulStepperCard() {
  const [count, setCount] = useState(0);
  return (
    <MAdditionCard
      {...towel}
      title="Water Bottle for long days in the hills"
      description="Keeps cold for a day and warm for half of it, and fits into every holder of our bicycles. Comes in green."
      selected={count > 0}
      buttonType="STEPPER"
      quantity={String(count)}
      onPressMinus={() => setCount(Math.max(count - 1, 0))}
      onPressPlus={() => setCount(count + 1)}
    />
  );
}

/**
 * In hundredths of a krona: 29900 is the "299 kr" that other samples write out as text.
 */
const price = { amount: 29900, currency: 'SEK' };

/**
 * The product id 701 is the same as that of the subscription product in the MYourCartItemList
 * sample, which carries the description and image. Keep the two equal.
 */
const membership = {
  id: 1,
  product: { id: 701, name: 'Every Day' },
  quantity: 1,
  price,
  subscription: { name: 'Every Day' },
};

/**
 * Copies the price to keep its currency but replaces the amount, leaving the shared object as it
 * was.
 */
const bottles = { id: 2, product: { id: 724, name: 'Water Bottle' }, quantity: 2, price: { ...price, amount: 9900 } };

export const samples: Samples = {
  MAdditionCard: [
    { title: 'chosen', Preview: StatefulAdditionCard },
    { title: 'in pieces, with more to read', Preview: StatefulStepperCard },
    {
      title: 'has to be',
      Preview: () => <MAdditionCard {...towel} label="Addition" selected buttonType="REQUIRED" image={image} />,
    },
    {
      title: 'comes with it',
      // The price stands after the spread, so "0 kr" replaces the towel's "40 kr".
      Preview: () => <MAdditionCard {...towel} price="0 kr" label="Addition" selected buttonType="INCLUDED" />,
    },
  ],
  MOtherItem: [
    {
      title: 'two pieces',
      // The price is for both pieces, and the rate is 99 / 2 = 49.5 kr for one.
      Preview: () => <MOtherItem title="Water Bottle" quantity="2" price="99 kr" rate="49.5 kr / pcs" />,
    },
  ],
  MOtherItemList: [{ title: 'one article', Preview: () => <MOtherItemList otherItems={[bottles]} /> }],
  MSubscriptionCard: [
    { title: 'to select', Preview: StatefulSubscriptionCard },
    {
      title: 'a member has it',
      Preview: () => (
        <MSubscriptionCard
          title="Ten Weeks"
          description="<p>Ten weeks.</p>"
          price="990 kr"
          boundUntil="2027-12-31"
          paidUntil="2027-06-30"
        />
      ),
    },
  ],
  MYourCartItem: [
    {
      title: 'paid once',
      Preview: () => <MYourCartItem title="Ten Weeks" description="<p>Ten weeks.</p>" price="990 kr" />,
    },
    {
      title: 'without a rate',
      Preview: () => <MYourCartItem title="Every Day" price="299 kr" period="2027-03-01 - 2027-03-31" />,
    },
  ],
  MYourCartItemList: [
    {
      title: 'one membership',
      // Adds to the shared membership what only a cart needs: the binding date, the first payment
      // period and a price that recurs every month.
      Preview: () => (
        <MYourCartItemList
          yourCartItems={[
            {
              ...membership,
              boundUntil: '2028-03-01',
              initialPaymentPeriod: { start: '2027-03-01', end: '2027-03-31' },
              payRecurring: { price, interval: { unit: 'MONTH', numberOf: 1 } },
            },
          ]}
          subscriptionProducts={[{ id: 701, description: longText, assets: [image] }]}
        />
      ),
    },
  ],
  MYourFacility: [
    {
      title: 'as it comes',
      Preview: () => <MYourFacility selectedFacility="Apple Yard" address="Apple Street 1 10001 Otterby" />,
    },
  ],
};
