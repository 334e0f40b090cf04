import type { CategoryProductType, WebCategory } from '@/foundation/models/records';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import type { RouteParams } from '@/foundation/navigation/routeParams';
import type { ScreenName } from '@/foundation/navigation/ScreenNames';

export type PressedCategory = Pick<WebCategory, 'id' | 'name' | 'productType' | 'type' | 'description'>;
type Route = { [Name in ScreenName]: readonly [Name, RouteParams[Name]] }[ScreenName];
type Way = {
  /** What the press is called in analytics. */
  event: string;
  getRoute: (category: PressedCategory) => Route;
};

const productWays: Record<CategoryProductType, Way> = {
  GROUP_ACTIVITY: {
    event: 'Clicked on a group activity web category',
    getRoute: ({ id, name }) => {
      const [screen, params] = getNavigationArgsForClassesPage(id, name);
      return ['BottomTab', { screen, params }];
    },
  },
  SUBSCRIPTION: {
    event: 'Clicked on a subscription web category',
    getRoute: ({ id, name }) => ['Subscription', { webCategoryId: id, title: name }],
  },
  VALUE_CARD: {
    event: 'Clicked on a value card web category',
    getRoute: ({ id }) => ['ValueCardFacility', { webCategoryId: id }],
  },
  SERVICE: {
    event: 'Clicked on a service web category',
    getRoute: ({ id, name }) => ['Service', { webCategoryId: id, name }],
  },
  EVENT: {
    event: 'Clicked on an event web category',
    getRoute: ({ id, name }) => ['EventsFacilitySelection', { webCategoryId: id, name }],
  },
};

const informationWay: Way = {
  event: 'Clicked on a information web category',
  getRoute: ({ name, description = '' }) => ['Information', { title: name, description }],
};

/** What a category sells decides before what it is. */
export const getWebCategoryWay = ({ productType, type }: PressedCategory): Way | undefined =>
  (productType && productWays[productType]) || (type === 'INFORMATION' ? informationWay : undefined);
