import { refuse, serve } from '../../api/mockServer';
import { createReduxStore } from '../store';
import { clearTempMessageInfo } from './actions';
import { getBookingMessagesInfo, getMessagesInfo } from './operations';
import { messageInfoInitialState } from './reducer';

const text = (body: string) => [{ title: '', body }];
const bookingTexts = {
  'GET /messages/bookingTerms?businessUnit=5': text('Be on time'),
  'GET /messages/bookingCancellationTerms?businessUnit=5': text('Two hours before'),
  'GET /messages/waitingListTerms?businessUnit=5': [],
  'GET /messages/noShowTerms?businessUnit=5': text('50 kr'),
};

afterEach(() => jest.restoreAllMocks());

it('gives each entry its own text, and none to what the facility leaves open', async () => {
  const store = createReduxStore();
  serve({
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

it('shows the texts of one booking apart from the page, and forgets them', async () => {
  const store = createReduxStore();
  serve(bookingTexts);
  await store.dispatch(getBookingMessagesInfo(5, true));
  const { isTempLoading, tempInfoTypes, bookingInfoTypes } = store.getState().messageInfo;
  expect(isTempLoading).toBe(false);
  expect(tempInfoTypes.map(({ data }) => data)).toEqual(['Be on time', 'Two hours before', '', '50 kr']);
  expect(bookingInfoTypes).toEqual(messageInfoInitialState.bookingInfoTypes);
  store.dispatch(clearTempMessageInfo());
  expect(store.getState().messageInfo).toEqual(messageInfoInitialState);
});

it('keeps the texts it has when one of the new ones is refused', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const store = createReduxStore();
  serve(bookingTexts);
  await store.dispatch(getBookingMessagesInfo(5));
  const before = store.getState().messageInfo;
  serve({ ...bookingTexts, 'GET /messages/noShowTerms?businessUnit=5': () => refuse(500) });
  await store.dispatch(getBookingMessagesInfo(5));
  expect(store.getState().messageInfo).toEqual(before);
});

it('shows the texts of the facility chosen last, whichever answers first', async () => {
  const store = createReduxStore();
  let answerSlowly = (_: Response) => {};
  serve({
    'GET /messages/openingHours?businessUnit=5': () => new Promise<Response>((resolve) => (answerSlowly = resolve)),
    'GET /messages/appInfo?businessUnit=5': [],
    'GET /messages/openingHours?businessUnit=6': text('6-22'),
    'GET /messages/appInfo?businessUnit=6': [],
  });
  const slow = store.dispatch(getMessagesInfo(5));
  await store.dispatch(getMessagesInfo(6));
  answerSlowly(new Response(JSON.stringify(text('9-17'))));
  await slow;
  expect(store.getState().messageInfo.infoTypes[0]?.data).toBe('6-22');
});
