import { useState } from 'react';
import { View } from 'react-native';
import { MValueCardItem } from '@/features/purchases/components/MValueCardItem/MValueCardItem';
import { MValueCardItemForProduct } from '@/features/purchases/components/MValueCardItemForProduct/MValueCardItemForProduct';
import type { CustomerValueCard } from '@/foundation/models/records';
import type { Samples } from '../types';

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
const item = { title: 'Ten visits', balance: '7 units', activated: false, loading: false, onPress: press };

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

export const samples: Samples = {
  MValueCardItem: [
    { title: 'can pay', Draw: () => <MValueCardItem {...item} /> },
    {
      title: 'applied',
      Draw: () => (
        <MValueCardItem {...item} activated message={{ type: 'success', text: 'Successfully added to the order' }} />
      ),
    },
    {
      title: 'refused, with its validity',
      Draw: () => (
        <MValueCardItem {...item} validUntil="2027-12-31" message={{ type: 'error', text: 'Value card not found.' }} />
      ),
    },
    { title: 'cannot pay for this order', Draw: () => <MValueCardItem {...item} canUse={false} /> },
  ],
  MValueCardItemForProduct: [{ title: 'two to choose from', Draw: Selectable }],
};
