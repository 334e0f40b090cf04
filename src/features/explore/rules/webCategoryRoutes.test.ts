/*
 * Pins down which screen and analytics event a pressed web category leads to. Each row of the
 * table overrides a few fields of one base category, looks up the target with
 * `getWebCategoryTarget`, and compares both its event and the route it builds. A final case covers
 * a category that has no target at all.
 */
import { getWebCategoryTarget, type PressedCategory } from './webCategoryRoutes';

/**
 * With a null product type and a type other than INFORMATION, this base has no target by itself,
 * so the overrides of a row decide the result.
 */
const aCategory: PressedCategory = {
  id: 4,
  name: 'Yoga',
  productType: null,
  type: 'CATEGORY',
  description: '<p>Ah</p>',
};

// Freezes the clock at 1000 ms, because the route for classes carries a `navigatedTimestamp` that
// is compared exactly.
beforeAll(() => jest.useFakeTimers({ now: 1_000 }));
afterAll(() => jest.useRealTimers());

it.each([
  {
    content: 'classes',
    changes: { productType: 'GROUP_ACTIVITY' },
    event: 'Clicked on a group activity web category',
    route: [
      'BottomTab',
      {
        screen: 'ClassesStack',
        params: { screen: 'Classes', params: { webCategoryId: 4, title: 'Yoga', navigatedTimestamp: 1_000 } },
      },
    ],
  },
  {
    content: 'memberships',
    changes: { productType: 'SUBSCRIPTION' },
    event: 'Clicked on a subscription web category',
    route: ['Subscription', { webCategoryId: 4, title: 'Yoga' }],
  },
  {
    content: 'value cards',
    changes: { productType: 'VALUE_CARD' },
    event: 'Clicked on a value card web category',
    route: ['ValueCardFacility', { webCategoryId: 4 }],
  },
  {
    content: 'services, even if it has the type for information',
    changes: { productType: 'SERVICE', type: 'INFORMATION' },
    event: 'Clicked on a service web category',
    route: ['Service', { webCategoryId: 4, name: 'Yoga' }],
  },
  {
    content: 'events',
    changes: { productType: 'EVENT' },
    event: 'Clicked on an event web category',
    route: ['EventsFacilitySelection', { webCategoryId: 4, name: 'Yoga' }],
  },
  {
    content: 'information',
    changes: { type: 'INFORMATION' },
    event: 'Clicked on a information web category',
    route: ['Information', { title: 'Yoga', description: '<p>Ah</p>' }],
  },
  {
    content: 'information that has no text',
    changes: { type: 'INFORMATION', description: undefined },
    event: 'Clicked on a information web category',
    route: ['Information', { title: 'Yoga', description: '' }],
  },
] as const)('opens the screen $route.0 for a web category with $content', ({ changes, event, route }) => {
  // A key that is explicitly undefined still overwrites the base, so the last row really loses
  // '<p>Ah</p>' and reaches the '' default in `getRoute`.
  const category = { ...aCategory, ...changes };
  const target = getWebCategoryTarget(category);
  expect(target?.event).toBe(event);
  // The category is passed again because targets are shared constants that hold no category.
  expect(target?.getRoute(category)).toEqual(route);
});

it('returns undefined for a web category of an unknown type', () => {
  expect(getWebCategoryTarget({ ...aCategory, type: 'TREASURE_MAP' })).toBeUndefined();
});
