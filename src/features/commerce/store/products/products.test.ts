import { refuse, serve } from '@/foundation/api/mockServer';
import type { WebCategory } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { resetResourcePrices } from './actions';
import {
  getCategorizedSubscriptionProducts,
  getServiceDetails,
  getServiceProductPrice,
  getSpecificValueCardsList,
  getSubscriptionProducts,
} from './operations';

afterEach(() => jest.restoreAllMocks());

const cards = { 'GET /products/valuecards/3': { id: 3 }, 'GET /products/valuecards/1': { id: 1 } };

it('keeps the products of the cart in its order, and the former ones when one cannot be had', async () => {
  const { dispatch, getState } = createReduxStore();
  serve(cards);
  await dispatch(getSpecificValueCardsList([3, 1]));
  expect(getState().products.valueCards).toEqual([{ id: 3 }, { id: 1 }]);
  const asked = serve(cards);
  await dispatch(getSpecificValueCardsList([1, 2, 3]));
  expect(asked).toHaveLength(2);
  expect(getState().products).toMatchObject({
    valueCards: [{ id: 3 }, { id: 1 }],
    isValueCardsForCartLoading: false,
  });
  await dispatch(getSpecificValueCardsList([]));
  expect(getState().products.valueCards).toEqual([]);
});

describe('subscriptions', () => {
  const [once, direct, card] = ['MANUAL_DEBIT', 'DIRECT_DEBIT_SE', 'RECURRING_CARD_PAYMENT'].map((debitMethod) => ({
    debitMethod,
  }));
  const unknown = {};
  const all = [once, direct, card, unknown];

  it.each([
    { key: 'ALL', offered: all },
    { key: 'OTP', offered: [once] },
    { key: 'RCP', offered: [direct, card] },
    { key: 'other', offered: [] },
  ])('that are paid as "$key" asks', async ({ key, offered }) => {
    const { dispatch, getState } = createReduxStore();
    serve({ 'GET /products/subscriptions?businessUnit=5': all });
    await dispatch(getSubscriptionProducts(null, null, null, 5, { key, value: '' }));
    expect(getState().products.subscriptionProducts).toEqual(offered);
  });

  it('stand under their categories, without those that sell none', async () => {
    const { dispatch, getState } = createReduxStore();
    const categories = [1, 2, 3].map((id) => ({ id }) as WebCategory);
    serve({
      'GET /products/subscriptions?webCategory=1': [direct],
      'GET /products/subscriptions?webCategory=2': [],
      'GET /products/subscriptions?webCategory=3': [once, card],
    });
    await dispatch(getCategorizedSubscriptionProducts(categories, null, null, null, { key: 'OTP', value: '' }));
    expect(getState().products.categorizedSubscriptionProducts).toEqual([
      { webCategory: { id: 1 }, subscriptionProducts: [] },
      { webCategory: { id: 3 }, subscriptionProducts: [once] },
    ]);
  });
});

describe('the details of a service', () => {
  const details = 'GET /products/services/8';
  const resources = 'GET /products/services/8/resources?businessUnit=5';

  it.each([
    {
      answer: [{ resources: [{ id: 1 }], resourceRequirement: { id: 2 } }],
      known: {
        mainServiceResources: [{ id: 1 }],
        mainServiceResourceRequirement: { id: 2 },
        serviceDetailsError: null,
      },
    },
    {
      answer: [],
      known: { mainServiceResources: [], mainServiceResourceRequirement: null, serviceDetailsError: null },
    },
    {
      answer: () => refuse(400, { errorCode: 'REFUSED' }),
      known: { mainServiceResources: [], mainServiceResourceRequirement: null, serviceDetailsError: 'REFUSED' },
    },
  ])('stay whatever the answer about its resources: $answer', async ({ answer, known }) => {
    const { dispatch, getState } = createReduxStore();
    serve({ [details]: { id: 8 }, [resources]: answer });
    await dispatch(getServiceDetails(8, 5));
    expect(getState().products).toMatchObject({ ...known, serviceDetails: { id: 8 }, isLoading: false });
  });

  it('are those of the service opened last', async () => {
    const { dispatch, getState } = createReduxStore();
    let answerLate = () => {};
    serve({
      'GET /products/services/7': () =>
        new Promise<Response>((resolve) => {
          answerLate = () => resolve(new Response('{"id":7}'));
        }),
      [details]: { id: 8 },
      [resources]: [],
    });
    const left = dispatch(getServiceDetails(7, 5));
    await dispatch(getServiceDetails(8, 5));
    answerLate();
    await left;
    expect(getState().products).toMatchObject({ serviceDetails: { id: 8 }, serviceDetailsError: null });
  });
});

it('forgets a price, but not that there was one', async () => {
  const { dispatch, getState } = createReduxStore();
  serve({ 'GET /products/services/8/prices?businessUnit=5&start=now&customer=42': [{ incVat: { amount: 100 } }] });
  await dispatch(getServiceProductPrice(8, 5, 'now', 42));
  expect(getState().products.serviceProductPrice).toHaveLength(1);
  dispatch(resetResourcePrices());
  expect(getState().products).toMatchObject({ serviceProductPrice: [], serviceProductPriceFound: true });
});
