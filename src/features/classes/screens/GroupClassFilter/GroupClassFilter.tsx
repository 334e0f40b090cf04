import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { DateFilter } from './DateFilter';
import { NameFilter } from './NameFilter';

/** Lets the member change one of the schedule's filters. The change is stored once they confirm it. */
export function GroupClassFilter() {
  const { screen = 'CLASSES' } = useRouteParams('GroupClassFilter');
  return screen === 'DATE_RANGE' ? <DateFilter /> : <NameFilter screen={screen} />;
}
