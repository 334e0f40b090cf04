import type { CategoryProductType, WebCategory } from '@/foundation/models/records';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import type { RouteParams } from '@/foundation/navigation/routeParams';
import type { ScreenName } from '@/foundation/navigation/ScreenNames';

export type PressedCategory = Pick<WebCategory, 'id' | 'name' | 'productType' | 'type' | 'description'>;
type Route = { [Name in ScreenName]: readonly [Name, RouteParams[Name]] }[ScreenName];
type CategoryTarget = {
  /** The name of the analytics event for a press on the category. */
  event: string;
  getRoute: (category: PressedCategory) => Route;
};

const targetsByProductType: Record<CategoryProductType, CategoryTarget> = {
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

const informationTarget: CategoryTarget = {
  event: 'Clicked on a information web category',
  getRoute: ({ name, description = '' }) => ['Information', { title: name, description }],
};

/** Returns what a press on the category opens, or undefined if the app has no screen for it. The product type decides
 * first: an information category with a product type opens the page for its products. */
export const getWebCategoryTarget = ({ productType, type }: PressedCategory): CategoryTarget | undefined =>
  (productType && targetsByProductType[productType]) || (type === 'INFORMATION' ? informationTarget : undefined);
