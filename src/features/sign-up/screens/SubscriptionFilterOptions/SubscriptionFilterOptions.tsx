/*
 * Draws one filter as a list of options. The route parameter holds only the filter's name, so the
 * filter itself is looked up again on each render, and the ticks follow the current selection. A
 * press goes through toggleOption to the filter's own select function, and the reset button in the
 * header passes null to it.
 */
import { FlatList } from 'react-native';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { type FilterOption, useSubscriptionFilters } from '../../useSubscriptionFilters';

/** The options of one filter. Pressing the selected option again removes the filter. */
export function SubscriptionFilterOptions() {
  const { filter: name } = useRouteParams('SubscriptionFilterOptions');
  const filter = useSubscriptionFilters().find((candidate) => candidate.name === name);
  // Nothing is drawn if no current filter has the name from the route.
  if (!filter) return null;

  const { title, selected, options, select } = filter;
  // The first option stands for all of them, so every option is ticked while it is selected.
  const isAllSelected = selected?.id === options[0]?.id;
  // With option 3 selected, pressing 3 passes null and pressing 4 passes option 4, so at most one
  // option is selected.
  const toggleOption = (option: FilterOption) => select(option.id === selected?.id ? null : option);
  return (
    <Page header={{ isFilterResetContain: true, reset: () => select(null) }}>
      <LightText
        accessibilityRole="header"
        type="primaryMdBoldUpper"
        numberOfLines={1}
        style={[readableWidth, { padding: 24 }]}
        title={title}
      />
      <FlatList
        data={options}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <MFilterOption
            item={item.name}
            description={item.description}
            isLastItem={index === options.length - 1}
            onPressFilterResource={() => toggleOption(item)}
            selected={isAllSelected || item.id === selected?.id}
          />
        )}
        style={readableWidth}
      />
    </Page>
  );
}
