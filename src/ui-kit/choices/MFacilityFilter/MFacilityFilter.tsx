/*
 * Lays out two dropdowns and the two drawers that belong to them. A press on a dropdown asks the
 * hook to open its drawer, which it refuses with a toast while the cart locks the filter. A choice
 * in a drawer goes back to the hook, which updates the region, reports the facility to the parent
 * and closes the drawer. The region and the open drawer live in the hook, but the selected
 * facility lives in the parent and has to come back as a prop.
 */
import { View } from 'react-native';
import type { BusinessUnit, Order } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { getTestID } from '@/ui-kit/util/a11y';
import { MBottomDrawer } from '../MBottomDrawer/MBottomDrawer';
import { MDropdown } from '../MDropdown/MDropdown';
import { useFacilityFilter } from './useFacilityFilter';

export type FacilityFilterProps = {
  /** The result of `useBusinessUnitsRegionList`. */
  regions?: string[];
  /**
   * Also used to look up the region of a chosen facility, so that the region dropdown follows the
   * facility.
   */
  businessUnits?: BusinessUnit[] | null;
  /** The facility that is selected at first, and again whenever this prop changes. */
  currentBusinessUnit?: BusinessUnit | null;
  /**
   * Has to be updated by the parent after each call of `setSelectedFacility`, or the dropdown
   * keeps its old text.
   */
  selectedFacility?: FacilityChoice | null;
  /**
   * Gets only the id and name of the facility, or null if the member selects a region that doesn't
   * settle the facility.
   */
  setSelectedFacility: (facility: FacilityChoice | null) => void;
  regionLabel?: string;
  /**
   * Shown in grey in place of the region until there is one.
   */
  regionPlaceholder?: string;
  facilityLabel?: string;
  facilityPlaceholder?: string;
  /** Locks the filter while `orderDetails` has items, because a cart belongs to one facility. */
  considerOnGoingOrder?: boolean;
  /**
   * Ignored unless `considerOnGoingOrder` is set.
   */
  orderDetails?: Order | null;
};

/** Two dropdowns, in which the member selects a region and one of its facilities. */
export function MFacilityFilter(props: FacilityFilterProps) {
  // With exactly one region there is nothing to choose, so its dropdown is left out and the hook
  // uses that region. With an empty list, the dropdown stays, but has no chevron.
  const { regions = [], selectedFacility, regionLabel, regionPlaceholder, facilityLabel, facilityPlaceholder } = props;
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // `openDrawer` holds one name or null, so the two drawers can't be open together. The drawers'
  // close requests can ignore their argument and set null, since `MBottomDrawer` only ever passes
  // false.
  const { region, facilities, openDrawer, setOpenDrawer, openDrawerUnlessLocked, selectRegion, selectFacility } =
    useFacilityFilter(props);
  return (
    <View style={{ gap: 20 }}>
      {regions.length !== 1 && (
        <MDropdown
          label={regionLabel}
          selectedOption={{ name: region ?? regionPlaceholder ?? '' }}
          selectedColor={region ? undefined : gray[400]}
          showChevron={regions.length > 1}
          onPress={() => openDrawerUnlessLocked('REGION')}
          testID={getTestID('region_dropdown')}
        />
      )}
      <MDropdown
        label={facilityLabel}
        selectedOption={{ name: selectedFacility?.name ?? facilityPlaceholder ?? '' }}
        selectedColor={selectedFacility ? undefined : gray[400]}
        onPress={() => openDrawerUnlessLocked('FACILITY')}
        testID={getTestID('facility_dropdown')}
      />
      <MBottomDrawer
        drawerVisible={openDrawer === 'REGION'}
        setDrawerVisible={() => setOpenDrawer(null)}
        heading={t('common:chooseRegion')}
        isSelectable
        options={regions.map((name) => ({ name }))}
        selectedOption={region ? { name: region } : null}
        onPressItem={({ name }) => selectRegion(name)}
      />
      <MBottomDrawer
        drawerVisible={openDrawer === 'FACILITY'}
        setDrawerVisible={() => setOpenDrawer(null)}
        heading={t('common:chooseFacility')}
        isSelectable
        options={facilities}
        selectedOption={selectedFacility}
        onPressItem={selectFacility}
      />
    </View>
  );
}
