import { useState } from 'react';
import type { BusinessUnit } from '@/foundation/models/records';
import { MPreferredFacilityItem } from '@/ui-kit/MPreferredFacilityItem/MPreferredFacilityItem';
import { MRadioButtonCard } from '@/ui-kit/MRadioButtonCard/MRadioButtonCard';
import type { Samples } from '../types';

const facility = (id: number, name: string, region?: string): BusinessUnit => ({
  id,
  name,
  region: region ? { id: region.length, name: region } : undefined,
  address: { street: '', postalCode: '', city: '' },
  location: 'SE',
  company: { id: 1, name: 'Club' },
  settings: {},
});

const club = [
  facility(1, 'Apple Yard', 'North'),
  facility(2, 'Östra hamnen', 'South'),
  facility(3, 'The old swimming hall behind the central station', 'Stockholm and surroundings'),
  facility(4, 'Island'),
];

function Preferred() {
  const [preferred, setPreferred] = useState([3, 4]);
  const toggle = ({ id }: BusinessUnit) =>
    setPreferred(preferred.includes(id) ? preferred.filter((other) => other !== id) : [...preferred, id]);
  return club.map((item) => (
    <MPreferredFacilityItem key={item.id} item={item} isPreferred={preferred.includes(item.id)} onPressItem={toggle} />
  ));
}

export const samples: Samples = {
  MPreferredFacilityItem: [{ title: 'two of four preferred', Draw: Preferred }],
  MRadioButtonCard: [
    {
      title: 'the second is the current one',
      Draw: () =>
        club.map((item) => (
          <MRadioButtonCard key={item.id} item={item} selectedBusinessUnit={2} setModalVisible={() => {}} />
        )),
    },
  ],
};
