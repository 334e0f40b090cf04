/*
 * Runs the text loads against a fresh store and a mocked server, then looks at the `messageInfo`
 * slice. Each mock maps a request to its answer, or to a function that makes one when the answer
 * must fail or wait. Together the tests cover the page loads, a temporary load and its clearing, a
 * failure, and two loads that overlap.
 */
import { createErrorResponse, mockServer } from '../../api/mockServer';
import { createReduxStore } from '../store';
import { clearTempMessageInfo } from './actions';
import { getBookingMessagesInfo, getMessagesInfo } from './operations';
import { messageInfoInitialState } from './reducer';

/**
 * A server answer with one message. The loads read only the `body` of the first message, so the
 * title can stay empty.
 */
const text = (body: string) => [{ title: '', body }];
const bookingTexts = {
  'GET /messages/bookingTerms?businessUnit=5': text('Be on time'),
  'GET /messages/bookingCancellationTerms?businessUnit=5': text('Two hours before'),
  'GET /messages/waitingListTerms?businessUnit=5': [],
  'GET /messages/noShowTerms?businessUnit=5': text('50 kr'),
};

afterEach(() => jest.restoreAllMocks());

it("stores a facility's texts for the Info tab, with an empty text in place of a missing one", async () => {
  const store = createReduxStore();
  mockServer({
    'GET /messages/openingHours?businessUnit=5': [],
    'GET /messages/appInfo?businessUnit=5': text('Bring a towel'),
  });
  await store.dispatch(getMessagesInfo(5));
  expect(store.getState().messageInfo).toMatchObject({
    isLoading: false,
    infoTypes: [
      { endPoint: 'openingHours', data: '' },
      { endPoint: 'appInfo', data: 'Bring a towel' },
    ],
  });
});

it("keeps a facility's booking rules apart from the Info tab's texts until they are cleared", async () => {
  const store = createReduxStore();
  mockServer(bookingTexts);
  // `true` picks the temporary operation, so the result goes to `tempInfoTypes` and
  // `isTempLoading`.
  await store.dispatch(getBookingMessagesInfo(5, true));
  const { isTempLoading, tempInfoTypes, bookingInfoTypes } = store.getState().messageInfo;
  expect(isTempLoading).toBe(false);
  // The third text is empty because the server has no message for `waitingListTerms`.
  expect(tempInfoTypes.map(({ data }) => data)).toEqual(['Be on time', 'Two hours before', '', '50 kr']);
  expect(bookingInfoTypes).toEqual(messageInfoInitialState.bookingInfoTypes);
  store.dispatch(clearTempMessageInfo());
  // Comparing the whole slice also shows that the temporary load left `isLoading` at null.
  expect(store.getState().messageInfo).toEqual(messageInfoInitialState);
});

it('keeps the previous texts when one of the requests for new ones fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const store = createReduxStore();
  mockServer(bookingTexts);
  await store.dispatch(getBookingMessagesInfo(5));
  const before = store.getState().messageInfo;
  // Three of the four requests still succeed, but `Promise.all` rejects as a whole, so no partly
  // new list reaches the slice.
  mockServer({ ...bookingTexts, 'GET /messages/noShowTerms?businessUnit=5': () => createErrorResponse(500) });
  await store.dispatch(getBookingMessagesInfo(5));
  expect(store.getState().messageInfo).toEqual(before);
});

it('keeps the texts of the latest facility when the response for the previous one arrives late', async () => {
  const store = createReduxStore();
  // Replaced by the promise's `resolve` once the request for facility 5 is made.
  let respondLate = (_: Response) => {};
  mockServer({
    'GET /messages/openingHours?businessUnit=5': () => new Promise<Response>((resolve) => (respondLate = resolve)),
    'GET /messages/appInfo?businessUnit=5': [],
    'GET /messages/openingHours?businessUnit=6': text('6-22'),
    'GET /messages/appInfo?businessUnit=6': [],
  });
  const slowLoad = store.dispatch(getMessagesInfo(5));
  await store.dispatch(getMessagesInfo(6));
  respondLate(new Response(JSON.stringify(text('9-17'))));
  // Without this wait, the check below could run before the late response had a chance to
  // overwrite the texts.
  await slowLoad;
  expect(store.getState().messageInfo.infoTypes[0]?.data).toBe('6-22');
});
