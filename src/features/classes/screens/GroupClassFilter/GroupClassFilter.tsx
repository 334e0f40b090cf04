import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { DateFilter } from './DateFilter';
import { NameFilter } from './NameFilter';

/** Changes one of the schedule's filters. Nothing is kept before it is confirmed. */
export function GroupClassFilter() {
  const { screen = 'CLASSES' } = useRouteParams('GroupClassFilter');
  return screen === 'DATE_RANGE' ? <DateFilter /> : <NameFilter screen={screen} />;
}
