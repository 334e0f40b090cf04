/*
 * Shows the bottom drawer as a picker, as a list to read and as a menu, along with two Bluetooth
 * views. Drawers open through OpenedByButton, which supplies the open flag and the close function.
 * RegionDrawer also keeps the chosen option and counts the hide callbacks, and prints both above
 * the drawer.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type DrawerOption, MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MBluetoothEnableModal } from '@/ui-kit/dialogs/MBluetoothEnableModal/MBluetoothEnableModal';
import { MBluetoothConnecting } from '@/ui-kit/pages/MBluetoothConnecting/MBluetoothConnecting';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';
import { drawPicture } from './pictures';

/**
 * Ids follow the position, starting at 1, so Stockholm is 1 and Uppsala 5. One name is long on
 * purpose of layout.
 */
const regions: DrawerOption[] = [
  'Stockholm',
  'Göteborg',
  'Malmö',
  'Region Hovedstaden med en meget lang betegnelse',
  'Uppsala',
].map((name, index) => ({ id: index + 1, name }));
/**
 * Enough rows to try scrolling and to start with a selection in a long list; ids run from 1 to
 * 300.
 */
const facilities = Array.from({ length: 300 }, (_, index) => ({ id: index + 1, name: `Kobalune ${index + 1}` }));
/**
 * Covers three cases: an image expected but not given, an image given, and neither image nor name.
 */
const instructors: DrawerOption[] = [
  { name: 'Åsa Lind', hasImage: true },
  { name: 'Mehmet Yılmaz', hasImage: true, image: drawPicture(200, 200, 50, 50) },
  { name: '', hasImage: true },
];

function RegionDrawer({ options = regions }: { options?: DrawerOption[] }) {
  // The second option is chosen at first, Göteborg with id 2 by default. A list with fewer than
  // two options starts with undefined.
  const [region, setRegion] = useState<DrawerOption | undefined>(options[1]);
  // Counts onModalHide calls. The updater form adds to the latest count, so calls in quick
  // succession are not lost.
  const [hidden, setHidden] = useState(0);
  // The button's title is derived from the length: 300 facilities pass the limit of 100, five
  // regions do not.
  return (
    <OpenedByButton title={options.length > 100 ? 'Facility' : 'Region'}>
      {(isOpen, close) => (
        <>
          <MText color="#FFFFFF" title={`${region?.name}, hidden ${hidden} times`} />
          <MBottomDrawer
            drawerVisible={isOpen}
            setDrawerVisible={close}
            heading="Region"
            description="Choose where you want to train"
            isSelectable
            optionType="region"
            options={options}
            selectedOption={region}
            onPressItem={(option) => {
              // The option is stored before the drawer closes, so reopening it shows the new
              // selection.
              setRegion(option);
              close();
            }}
            onModalHide={() => setHidden((times) => times + 1)}
          />
        </>
      )}
    </OpenedByButton>
  );
}

export const samples: Samples = {
  MBottomDrawer: [
    { title: 'one of a few', Draw: () => <RegionDrawer /> },
    { title: 'one of 300', Draw: () => <RegionDrawer options={facilities} /> },
    {
      title: 'a list to read',
      // Neither isSelectable nor onPressItem is passed: the options are only there to be read.
      Draw: () => (
        <OpenedByButton title="Instructors">
          {(isOpen, close) => (
            <MBottomDrawer
              drawerVisible={isOpen}
              setDrawerVisible={close}
              heading="Instructors"
              options={instructors}
            />
          )}
        </OpenedByButton>
      ),
    },
    {
      title: 'things to do',
      // There is no heading, so the accessibilityLabel names the drawer. Either action just closes
      // it.
      Draw: () => (
        <OpenedByButton title="Manage">
          {(isOpen, close) => (
            <MBottomDrawer
              accessibilityLabel="Manage"
              drawerVisible={isOpen}
              setDrawerVisible={close}
              isSelectable
              options={[{ name: 'Sign the agreement', hasBadge: true }, { name: 'Send a payment certificate' }]}
              onPressItem={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MBluetoothConnecting: [
    {
      title: 'on its page',
      Draw: () => (
        <View style={{ height: 300 }}>
          <MBluetoothConnecting />
        </View>
      ),
    },
  ],
  MBluetoothEnableModal: [
    {
      title: 'asks',
      Draw: () => (
        <OpenedByButton title="Bluetooth">
          {(isOpen, close) => (
            <MBluetoothEnableModal openBTEnableModal={isOpen} onClose={close} enableBluetooth={close} />
          )}
        </OpenedByButton>
      ),
    },
  ],
};
