/*
 * Shows the facility pickers with two made-up sets of data: a short list with awkward names, and a
 * generated list of 300. Small wrapper components hold the choice in state and hand it back to the
 * controlled picker, so presses in a sample take effect. The exported map groups the samples by
 * component name.
 */
import { useState } from 'react';
import type { BusinessUnit } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { MPreferredFacilityItem } from '@/ui-kit/choices/MPreferredFacilityItem/MPreferredFacilityItem';
import { MRadioButtonCard } from '@/ui-kit/choices/MRadioButtonCard/MRadioButtonCard';
import { createCompareStrings, type FacilityChoice, getRegionNames } from '@/ui-kit/rules/facilities';
import type { Samples } from '../types';

/**
 * A missing or empty region name leaves `region` undefined, as for 'Island', which gives the
 * samples a facility that belongs to no region.
 */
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
  // Builds a new array on each press, since React skips the update when it gets the same
  // reference. From [3, 4], pressing facility 3 gives [4], and pressing facility 1 gives [3, 4,
  // 1].
  const toggle = ({ id }: BusinessUnit) =>
    setPreferred(preferred.includes(id) ? preferred.filter((other) => other !== id) : [...preferred, id]);
  return club.map((item) => (
    <MPreferredFacilityItem key={item.id} item={item} isPreferred={preferred.includes(item.id)} onPressItem={toggle} />
  ));
}

/**
 * The multiplication scatters the names without randomness: indexes 0, 1 and 2 give 'Club 0',
 * 'Club 919' and 'Club 838'. 7919 shares no factor with 1000, so the 300 names all differ. The
 * remainder by 12 puts 25 facilities in each region.
 */
const chain = Array.from({ length: 300 }, (_, index) =>
  facility(index + 1, `Club ${(index * 7919) % 1000}`, `Region ${index % 12}`),
);

type FilterProps = { facilities: BusinessUnit[]; imposed?: BusinessUnit };

function Filter({ facilities, imposed }: FilterProps) {
  const { t } = useTranslation();
  // Null means that nothing is chosen yet, also when `imposed` is given, because that facility
  // goes in through a separate prop.
  const [chosen, setChosen] = useState<FacilityChoice | null>(null);
  return (
    <MFacilityFilter
      regions={getRegionNames(facilities, t('common:all'), createCompareStrings('en'))}
      businessUnits={facilities}
      currentBusinessUnit={imposed && { ...imposed }}
      selectedFacility={chosen}
      setSelectedFacility={setChosen}
      regionLabel="Region"
      regionPlaceholder="Choose region"
      facilityLabel="Facility"
      facilityPlaceholder="Choose facility"
    />
  );
}

export const samples: Samples = {
  MFacilityFilter: [
    { title: 'four facilities', Draw: () => <Filter facilities={club} /> },
    { title: '300 facilities', Draw: () => <Filter facilities={chain} /> },
    { title: 'a facility given', Draw: () => <Filter facilities={club} imposed={club[1]} /> },
    { title: 'a single facility without a region', Draw: () => <Filter facilities={club.slice(3)} /> },
  ],
  MPreferredFacilityItem: [{ title: 'two of four preferred', Draw: Preferred }],
  MRadioButtonCard: [
    {
      title: 'the second is the current one',
      // The number is an id, not an index: 2 belongs to the second facility, whose index is 1.
      Draw: () =>
        club.map((item) => (
          <MRadioButtonCard key={item.id} item={item} selectedBusinessUnit={2} setModalVisible={() => {}} />
        )),
    },
  ],
};
