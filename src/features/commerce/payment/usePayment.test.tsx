import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import type { PaymentLink } from '@/foundation/models/records';
import type { Outcome } from '@/foundation/store/operation';
import { createReduxStore } from '@/foundation/store/store';
import { ToastContext } from '@/foundation/store/toasts/ToastContext';
import { waitForMS } from '@/foundation/util/waitForMS';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { usePayment } from './usePayment';

const Stack = createNativeStackNavigator<{ Pay: undefined; ValueCards: undefined }>();
const navigation = createNavigationContainerRef<{ Pay: undefined; ValueCards: undefined }>();
const showToast = jest.fn();
const onEnd = jest.fn();

const link = { result: { url: 'https://bank.test/7' } };
const failure = { error: { code: 'SOMETHING_WENT_WRONG', options: {} } };
const order = (preliminary: boolean, amount: number) => ({
  result: { id: 7, preliminary, leftToPay: { amount, currency: 'SEK' } },
});
const openOrder = order(true, 900);

/** A request that the test answers when it likes. */
const createRequest = () => {
  const answers: ((outcome: Outcome<PaymentLink>) => void)[] = [];
  const requestLink = jest.fn(() => new Promise<Outcome<PaymentLink>>((resolve) => answers.push(resolve)));
  const answer = (outcome: Outcome<PaymentLink>) => act(async () => answers.shift()?.(outcome));
  return { requestLink, answer };
};

const openPayScreen = (readOrder = jest.fn(async () => openOrder)) => {
  const { requestLink, answer } = createRequest();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createReduxStore()}>
      <ToastContext.Provider value={showToast}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Pay">{() => children}</Stack.Screen>
            <Stack.Screen name="ValueCards">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ToastContext.Provider>
    </Provider>
  );
  const options = { paid: 'order' as const, requestLink, readOrder, onEnd };
  const screen = renderHook(usePayment, { wrapper, initialProps: options });
  const press = () => act(async () => void screen.result.current.pay());
  return { ...screen, options, requestLink, readOrder, answer, press };
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('asks for one page, however often Confirm is pressed, and hears its first return', async () => {
  const { result, press, requestLink, answer } = openPayScreen(jest.fn(async () => order(false, 0)));
  await press();
  await press();
  expect(result.current.isBusy).toBe(true);
  await answer(link);
  expect(requestLink).toHaveBeenCalledTimes(1);
  expect(result.current.page?.url).toBe(link.result.url);

  const page = result.current.page;
  await act(async () => {
    page?.onReturn({ receiptid: '3', orderid: '7' });
    page?.onReturn({ orderid: '7', cancelled: 'true' });
  });
  expect(onEnd.mock.calls).toEqual([[{ receiptid: '3', orderid: '7' }]]);
  expect(result.current).toMatchObject({ page: undefined, hasFailed: false, isBusy: true });
});

it('lets a payment that was cancelled be tried again', async () => {
  const { result, press, readOrder, answer } = openPayScreen();
  await press();
  await answer(link);
  await act(async () => void result.current.page?.onReturn({ orderid: '7', cancelled: 'true' }));
  expect(onEnd).not.toHaveBeenCalled();
  expect(readOrder).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ page: undefined, hasFailed: true, isBusy: false });
});

describe('a page that tells of money', () => {
  const open = async () => openOrder;
  const paid = async () => order(false, 0);
  const broken = async () => failure;
  const silent = () => waitForMS(HTTP_RESPONSE_TIMEOUT).then(() => failure);

  it.each([
    { club: 'hears of it a little later', reads: [open, broken, paid], isPaid: true },
    { club: 'still knows nothing of it after a while', reads: [open, open, open], isPaid: false },
    { club: 'can’t be asked', reads: [broken, broken, broken], isPaid: true },
    { club: 'does not answer', reads: [silent], isPaid: true },
  ])('is believed when the club $club: $isPaid', async ({ reads, isPaid }) => {
    const readOrder = jest.fn();
    for (const read of reads) readOrder.mockImplementationOnce(read);
    const { result, press, answer } = openPayScreen(readOrder);
    await press();
    await answer(link);
    await act(async () => void result.current.page?.onReturn({ orderid: '7', receiptid: '3' }));
    expect(result.current.page?.hasEnded).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(HTTP_RESPONSE_TIMEOUT));
    expect(readOrder).toHaveBeenCalledTimes(reads.length);
    expect(onEnd).toHaveBeenCalledTimes(isPaid ? 1 : 0);
    expect(result.current).toMatchObject({ page: undefined, hasFailed: !isPaid, isBusy: isPaid });
  });
});

describe('while the member reads that the payment failed', () => {
  const silent = () => new Promise<never>(() => {});
  const cancelled = { orderid: '7', cancelled: 'true' };
  const declined = { error: 'DECLINED' };
  const leave = jest.fn();

  const fail = async (returned: ReturnUrlParameters) => {
    const readOrder = jest.fn(async () => openOrder);
    const screen = openPayScreen(readOrder);
    await screen.press();
    await screen.answer(link);
    await act(async () => void screen.result.current.page?.onReturn(returned));
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.result.current).toMatchObject({ hasFailed: true, isBusy: false });
    return screen;
  };

  it.each([
    { page: 'told of money', returned: { receiptid: '3', orderid: '7' }, told: { receiptid: '3', orderid: '7' } },
    { page: 'was declined', returned: declined, told: { orderid: '7' } },
  ])('finds the money that comes late after a page that $page', async ({ returned, told }) => {
    const { result, readOrder } = await fail(returned);
    readOrder.mockResolvedValueOnce(failure as never).mockResolvedValue(order(false, 0));
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(onEnd.mock.calls).toEqual([[told]]);
    expect(showToast).not.toHaveBeenCalled();
    expect(result.current).toMatchObject({ hasFailed: false, isBusy: true });
  });

  it.each([
    { club: 'has the money', returned: declined, read: async () => order(false, 0), ms: 60_000, leaves: 0 },
    { club: 'still has none', returned: declined, read: async () => openOrder, ms: 0, leaves: 1 },
    { club: 'has not answered yet', returned: declined, read: silent, ms: 4900, leaves: 0 },
    { club: 'does not answer', returned: declined, read: silent, ms: 5000, leaves: 1 },
    { club: 'is not asked after a cancelled page', returned: cancelled, read: silent, ms: 0, leaves: 1 },
  ])('lets go who closes the dialog when the club $club: $leaves', async ({ returned, read, ms, leaves }) => {
    const { result, readOrder } = await fail(returned);
    readOrder.mockImplementation(read);
    await act(async () => {
      result.current.giveUp(leave);
      await jest.advanceTimersByTimeAsync(ms);
    });
    expect(leave).toHaveBeenCalledTimes(leaves);
  });

  it('keeps who closes the dialog on the page that he opens next', async () => {
    const { result, readOrder } = await fail(declined);
    readOrder.mockImplementation(() => waitForMS(2000).then(() => openOrder));
    await act(async () => result.current.giveUp(leave));
    await act(async () => navigation.navigate('ValueCards'));
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(leave).not.toHaveBeenCalled();
  });

  it('lets go who closes the dialog while an earlier read is still on its way', async () => {
    const readOrder = jest.fn(async () => openOrder);
    const { result, press, answer } = openPayScreen(readOrder);
    await press();
    await answer(link);
    readOrder.mockImplementationOnce(() => waitForMS(3000).then(() => openOrder));
    await act(async () => void result.current.page?.onReturn(declined));
    await act(async () => result.current.giveUp(leave));
    expect(leave).toHaveBeenCalledTimes(1);
  });

  it('spares who pays again what a late answer shows to be paid', async () => {
    const { result, press, answer, readOrder } = await fail(cancelled);
    let answerLate = (_: typeof openOrder) => {};
    readOrder.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
    await act(() => jest.advanceTimersByTimeAsync(3000));
    await act(async () => result.current.forgetFailure());
    await press();
    await answer(link);
    expect(result.current.page?.url).toBe(link.result.url);
    await act(async () => answerLate(order(false, 0)));
    expect(result.current.page).toBeUndefined();
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  it('keeps the receipt of who has paid again when an earlier look finds the money first', async () => {
    const { result, press, answer, readOrder } = await fail(cancelled);
    let answerLate = (_: typeof openOrder) => {};
    readOrder.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
    await act(async () => result.current.forgetFailure());
    await press();
    await answer(link);
    readOrder.mockImplementationOnce(() => waitForMS(1000).then(() => order(false, 0)));
    await act(async () => void result.current.page?.onReturn({ receiptid: '3', orderid: '7' }));
    await act(async () => answerLate(order(false, 0)));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(onEnd.mock.calls).toEqual([[{ receiptid: '3', orderid: '7' }]]);
  });
});

it.each([
  { settled: 'paid', read: order(false, 0), payLater: undefined },
  { settled: 'confirmed', read: order(false, 900), payLater: 'true' },
])('leads to the result of an order that was $settled though its answer was lost', async ({ read, payLater }) => {
  const { press, answer } = openPayScreen(jest.fn(async () => read));
  await press();
  await answer(failure);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(onEnd.mock.calls).toEqual([[{ orderid: '7', payLater }]]);
});

it('reads an order that could not be read before it is paid again', async () => {
  const readOrder = jest.fn().mockResolvedValueOnce(failure).mockResolvedValueOnce(openOrder);
  const { result, press, requestLink, answer } = openPayScreen(readOrder);
  await press();
  await answer(failure);
  expect(result.current.isBusy).toBe(false);
  await press();
  expect(readOrder).toHaveBeenCalledTimes(2);
  expect(requestLink).toHaveBeenCalledTimes(2);
});

it('follows the order that Confirm was pressed for', async () => {
  const { result, press, answer, rerender, options } = openPayScreen(jest.fn(async () => order(false, 0)));
  await press();
  rerender({ ...options, onEnd: jest.fn() });
  await answer(link);
  await act(async () => void result.current.page?.onReturn({ orderid: '7' }));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('says nothing of a screen that was left', async () => {
  const { press, answer, readOrder, unmount } = openPayScreen();
  await press();
  unmount();
  await answer(failure);
  expect(showToast).not.toHaveBeenCalled();
  expect(readOrder).not.toHaveBeenCalled();
});
