/*
 * Shows a searchable list of names in which the member can select several. The options and the
 * selection come from `useNameFilter`, while the search text is kept here and only decides which
 * rows are visible. A selected name that the search hides therefore stays selected and is
 * confirmed with the others. The list gets the selection as `extraData`, because `data` doesn't
 * change when a name is toggled and the rows would otherwise not update.
 */
import { memo, useDeferredValue, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MSearchBar } from '../../components/MSearchBar/MSearchBar';
import { getSearchedResult } from '../../rules/schedule';
import { FilterEditor } from './FilterEditor';
import { filterKinds } from './filterKinds';
import { type NameFilterScreen, useNameFilter } from './useNameFilter';

/**
 * Works because `toggle` keeps its identity and the other props are strings and a boolean. A press
 * then renders only the option whose `selected` has changed, not all visible rows.
 */
const Option = memo(MFilterOption);

/** Lets the member search and select facilities, classes or instructors. */
export function NameFilter({ screen }: { screen: NameFilterScreen }) {
  const { t } = useTranslation();
  const { compareStrings } = useCompareStrings();
  const { options, selectedNames, toggle, reset, canConfirm, confirm, changePreferredFacilities } =
    useNameFilter(screen);
  const [search, setSearch] = useState('');
  // Deferred, so that a long list doesn't slow down typing.
  const deferredSearch = useDeferredValue(search);
  // Names also serve as the keys of the list and must be unique. Two facilities with the same name
  // become one row, and toggling it selects that name for both. The spread creates a new array, so
  // the sort leaves `options` in its own order.
  const matchingOptions = useMemo(
    () => [...new Set(getSearchedResult(options, deferredSearch))].sort(compareStrings),
    [options, deferredSearch, compareStrings],
  );
  const { placeholderKey, nameKey } = filterKinds[screen];
  return (
    <FilterEditor screen={screen} onReset={reset} canConfirm={canConfirm} onConfirm={confirm}>
      <View style={styles.search}>
        <MSearchBar placeholder={placeholderKey ? t(placeholderKey) : ''} onChangeText={setSearch} />
      </View>
      <FlatList
        contentContainerStyle={styles.options}
        data={matchingOptions}
        extraData={selectedNames}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(name) => name}
        ListFooterComponent={
          screen === 'FACILITIES' ? <PreferredFacilitiesLink onPress={changePreferredFacilities} /> : null
        }
        renderItem={({ item }) => (
          <Option
            item={item}
            filterScreen={t(nameKey)}
            selected={selectedNames.includes(item)}
            onPressFilterResource={toggle}
          />
        )}
      />
    </FilterEditor>
  );
}

/**
 * Shown below the facilities only, since these come from the member's preferred ones and a missing
 * one has to be added there.
 */
function PreferredFacilitiesLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  return (
    <View style={styles.link}>
      <Icon name="map-pin" size={18} color={primary[200]} />
      <MLinkButton title={t('groupActivity:changePreferredFacility')} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { ...readableWidth, paddingHorizontal: 24, paddingVertical: 16 },
  options: readableWidth,
  link: { alignItems: 'center', flexDirection: 'row', gap: 8, padding: 24 },
});
