/*
 * Shows the filter row in its various states and a list of options that can be switched on and
 * off. The row samples are fixed props, whereas the options keep their selection in state and
 * match it by class name.
 */
import { useState } from 'react';
import { MFilterCategory } from '@/ui-kit/choices/MFilterCategory/MFilterCategory';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import type { Samples } from '../types';

/**
 * The name is the React key as well as the value compared in the selection, so each name must be
 * unique.
 */
const classes = [
  { name: 'Yoga' },
  { name: 'Core 30', description: 'Half an hour for belly and back.' },
  {
    name: 'Cycling with intervals for those who already know what a threshold is',
    description:
      'Bring water and a towel. The bikes are set up ten minutes before the class, and whoever comes after the warm-up has begun waits for the next one, because the first minutes decide how the rest of the hour feels.',
  },
];

function Options() {
  // Two of the three start chosen, which leaves 'Yoga' as the option that is neither chosen nor
  // described. 'Core 30' must stay spelled as in `classes`, or it would match no option.
  const [chosen, setChosen] = useState(['Core 30', classes[2]?.name]);
  // Pressing 'Yoga' appends it, and pressing it again filters it out. Each press creates a new
  // array, so React sees a change.
  const toggle = (name: string) =>
    setChosen(chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name]);
  return classes.map(({ name, description }, index) => (
    <MFilterOption
      key={name}
      item={name}
      description={description}
      selected={chosen.includes(name)}
      isLastItem={index === classes.length - 1}
      filterScreen="CLASSES"
      onPressFilterResource={toggle}
    />
  ));
}

export const samples: Samples = {
  MFilterCategory: [
    {
      title: 'nothing chosen',
      // The prompt travels in the same prop as real choices, as a list with one text.
      Draw: () => (
        <MFilterCategory filterType="Classes" selectedFilter={['Select your classes']} getAllGroupActivitiesSuccess />
      ),
    },
    {
      title: 'chosen, more than fit',
      Draw: () => (
        <MFilterCategory
          filterType="Classes"
          selectedFilter={['Yoga', 'Core 30', 'Cycling', 'Aqua for beginners', 'Running']}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'a period',
      Draw: () => (
        <MFilterCategory
          filterType="Date"
          isDateRangeType
          selectedDateRange={{ start: '2027-01-05', end: '2027-01-12' }}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'one day',
      // Start and end fall on the same day but are different strings, since the end carries a
      // time. A plain string comparison would take this for a period.
      Draw: () => (
        <MFilterCategory
          filterType="Date"
          isDateRangeType
          selectedDateRange={{ start: '2027-01-05', end: '2027-01-05T23:59:59' }}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'disabled: nothing to choose from',
      Draw: () => (
        <MFilterCategory
          filterType="Classes"
          selectedFilter={['No classes available']}
          getAllGroupActivitiesSuccess
          disabled
        />
      ),
    },
    {
      title: 'pressable before its data are there',
      // The one row sample without `getAllGroupActivitiesSuccess`; it sets `serviceFilterState`
      // instead.
      Draw: () => <MFilterCategory filterType="Facility" selectedFilter={['Apple Yard']} serviceFilterState />,
    },
  ],
  MFilterOption: [{ title: 'chosen, described and neither', Draw: Options }],
};
