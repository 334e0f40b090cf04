/*
 * Builds sample elements for three explore components, grouped under the component names, with a
 * title and a `Preview` function for each sample. An element is created only when its `Preview` is
 * called, from fixed props and callbacks that do nothing, so a press changes no state here.
 */
import { MCategoryCard } from '@/features/explore/components/MCategoryCard/MCategoryCard';
import { MExplorePagePrompts } from '@/features/explore/components/MExplorePagePrompts/MExplorePagePrompts';
import { MUnlockDoor } from '@/features/explore/components/MUnlockDoor/MUnlockDoor';
import type { WebCategory } from '@/foundation/models/records';
import type { Samples } from '../types';

const noop = () => undefined;

/**
 * The assertion silences the check for absent fields: if the card starts to read another one, it
 * gets undefined here without a compile error.
 */
const classes = {
  id: 1,
  name: 'Classes',
  description: 'Yoga, strength and dance',
  productType: 'GROUP_ACTIVITY',
} as WebCategory;

export const samples: Samples = {
  MCategoryCard: [
    {
      title: 'classes',
      Preview: () => <MCategoryCard item={classes} index={0} handlePressWebCategory={noop} />,
    },
  ],
  MExplorePagePrompts: [
    {
      title: 'a door is near, and a contract waits',
      Preview: () => (
        <MExplorePagePrompts
          showBTEntrances
          availableCardReaders={2}
          setShowBTEntrances={noop}
          onPressBTEntranceMessage={noop}
          showRequiredActionsForMyPages
          messageForRequiredActionsForMyPages="You have a contract to sign"
          onPressRequiredActionBanner={noop}
        />
      ),
    },
  ],
  MUnlockDoor: [{ title: 'two doors', Preview: () => <MUnlockDoor availableBeacons={2} setShowBTEntrances={noop} /> }],
};
