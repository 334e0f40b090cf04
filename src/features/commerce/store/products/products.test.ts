/*
 * Runs the product thunks against a real store and a mocked server, and then compares the products
 * state. The tests therefore cover the requests, the filtering in the thunks and the reducer
 * together. Each test creates its own store, so no state carries over between them.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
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

/**
 * Card 2 has no answer here, so a request for it fails.
 */
const cards = { 'GET /products/valuecards/3': { id: 3 }, 'GET /products/valuecards/1': { id: 1 } };

it('lists value cards in the requested sequence, and keeps the previous list if any card fails to load', async () => {
  const { dispatch, getState } = createReduxStore();
  mockServer(cards);
  await dispatch(getSpecificValueCardsList([3, 1]));
  expect(getState().products.valueCards).toEqual([{ id: 3 }, { id: 1 }]);
  // Mocking again gives a new list that counts only the requests from here on.
  const requests = mockServer(cards);
  await dispatch(getSpecificValueCardsList([1, 2, 3]));
  // Card 1 loads and card 2 fails. Card 3 is never requested, because the cards are fetched one
  // after another and the first error ends the loop.
  expect(requests).toHaveLength(2);
  expect(getState().products).toMatchObject({
    valueCards: [{ id: 3 }, { id: 1 }],
    isValueCardsForCartLoading: false,
  });
  // An empty list of ids succeeds without a request, and so empties the stored list.
  await dispatch(getSpecificValueCardsList([]));
  expect(getState().products.valueCards).toEqual([]);
});

describe('subscriptions', () => {
  const [paidOnce, directDebit, cardPayment] = ['MANUAL_DEBIT', 'DIRECT_DEBIT_SE', 'RECURRING_CARD_PAYMENT'].map(
    (debitMethod) => ({
      debitMethod,
    }),
  );
  // Without a debit method, a subscription matches no plan except "ALL".
  const unknownMethod = {};
  const all = [paidOnce, directDebit, cardPayment, unknownMethod];

  it.each([
    { key: 'ALL', expectedProducts: all },
    { key: 'OTP', expectedProducts: [paidOnce] },
    { key: 'RCP', expectedProducts: [directDebit, cardPayment] },
    { key: 'other', expectedProducts: [] },
  ])('are filtered by the payment plan "$key"', async ({ key, expectedProducts }) => {
    const { dispatch, getState } = createReduxStore();
    // Filters that are null don't appear in the query. The payment plan doesn't either, because it
    // is applied to the response.
    mockServer({ 'GET /products/subscriptions?businessUnit=5': all });
    await dispatch(getSubscriptionProducts(null, null, null, 5, { key, value: '' }));
    expect(getState().products.subscriptionProducts).toEqual(expectedProducts);
  });

  // Category 2 is dropped because the server returns nothing for it. Category 1 has only a direct
  // debit subscription, which "OTP" filters out, so it stays with an empty list.
  it('are grouped by category, and a category stays even if all of its subscriptions are filtered out', async () => {
    const { dispatch, getState } = createReduxStore();
    const categories = [1, 2, 3].map((id) => ({ id }) as WebCategory);
    mockServer({
      'GET /products/subscriptions?webCategory=1': [directDebit],
      'GET /products/subscriptions?webCategory=2': [],
      'GET /products/subscriptions?webCategory=3': [paidOnce, cardPayment],
    });
    await dispatch(getCategorizedSubscriptionProducts(categories, null, null, null, { key: 'OTP', value: '' }));
    expect(getState().products.categorizedSubscriptionProducts).toEqual([
      { webCategory: { id: 1 }, subscriptionProducts: [] },
      { webCategory: { id: 3 }, subscriptionProducts: [paidOnce] },
    ]);
  });
});

describe('the details of a service', () => {
  const details = 'GET /products/services/8';
  const resources = 'GET /products/services/8/resources?businessUnit=5';

  // The details load in all three situations, and only the answer to the second request differs.
  it.each([
    {
      situation: 'the resources of the service load',
      resourcesResponse: [{ resources: [{ id: 1 }], resourceRequirement: { id: 2 } }],
      expectedState: {
        mainServiceResources: [{ id: 1 }],
        mainServiceResourceRequirement: { id: 2 },
        serviceDetailsError: null,
      },
    },
    {
      situation: 'the service has no resources',
      resourcesResponse: [],
      expectedState: { mainServiceResources: [], mainServiceResourceRequirement: null, serviceDetailsError: null },
    },
    {
      situation: 'the resources of the service fail to load',
      resourcesResponse: () => createErrorResponse(400, { errorCode: 'REFUSED' }),
      expectedState: { mainServiceResources: [], mainServiceResourceRequirement: null, serviceDetailsError: 'REFUSED' },
    },
  ])('are stored if $situation', async ({ resourcesResponse, expectedState }) => {
    const { dispatch, getState } = createReduxStore();
    mockServer({ [details]: { id: 8 }, [resources]: resourcesResponse });
    await dispatch(getServiceDetails(8, 5));
    // The details must be there even when the resources fail, next to the error.
    expect(getState().products).toMatchObject({ ...expectedState, serviceDetails: { id: 8 }, isLoading: false });
  });

  it('are not replaced by a late response about a service that was opened earlier', async () => {
    const { dispatch, getState } = createReduxStore();
    // Does nothing until the request for service 7 arrives and puts the real function here.
    let respondLate = () => {};
    mockServer({
      'GET /products/services/7': () =>
        new Promise<Response>((resolve) => {
          respondLate = () => resolve(new Response('{"id":7}'));
        }),
      [details]: { id: 8 },
      [resources]: [],
    });
    // Must not be awaited yet, since it can't finish before `respondLate` is called. It has to
    // start first, so that the call for service 8 is the latest one.
    const earlierRequest = dispatch(getServiceDetails(7, 5));
    await dispatch(getServiceDetails(8, 5));
    respondLate();
    await earlierRequest;
    // Once service 7 has answered, its resources are requested too, and that request has no mocked
    // answer. The error must be ignored just like the late details.
    expect(getState().products).toMatchObject({ serviceDetails: { id: 8 }, serviceDetailsError: null });
  });
});

it('clears the price of a service without resetting the flag that a price was found', async () => {
  const { dispatch, getState } = createReduxStore();
  mockServer({ 'GET /products/services/8/prices?businessUnit=5&start=now&customer=42': [{ incVat: { amount: 100 } }] });
  await dispatch(getServiceProductPrice(8, 5, 'now', 42));
  expect(getState().products.serviceProductPrice).toHaveLength(1);
  dispatch(resetResourcePrices());
  // The list is empty again, but the flag still tells that the last request succeeded.
  expect(getState().products).toMatchObject({ serviceProductPrice: [], serviceProductPriceFound: true });
});
