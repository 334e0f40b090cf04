import { FlatList } from 'react-native';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { column } from '@/ui-kit/util/readableWidth';
import { type FilterOption, useSubscriptionFilters } from '../../useSubscriptionFilters';

/** What one filter of the memberships has to choose from. A second press takes a choice back. */
export function SubscriptionFilterOptions() {
  const { filter: name } = useRouteParams('SubscriptionFilterOptions');
  const filter = useSubscriptionFilters().find((candidate) => candidate.name === name);
  if (!filter) return null;

  const { title, chosen, options, choose } = filter;
  const isEverythingChosen = chosen?.id === options[0]?.id;
  const press = (option: FilterOption) => choose(option.id === chosen?.id ? null : option);
  return (
    <Page header={{ isFilterResetContain: true, reset: () => choose(null) }}>
      <LightText
        accessibilityRole="header"
        type="primaryMdBoldUpper"
        numberOfLines={1}
        style={[column, { padding: 24 }]}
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
            onPressFilterResource={() => press(item)}
            selected={isEverythingChosen || item.id === chosen?.id}
          />
        )}
        style={column}
      />
    </Page>
  );
}
