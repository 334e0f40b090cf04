import { act, renderHook } from '@testing-library/react-native';
import { watchReachability } from '@/platform/reachability';
import { useNoInternet } from './useNoInternet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reports a missing network after five seconds, and hides the report for ten when the member tries again', () => {
  const { result } = renderHook(useNoInternet);
  const report = jest.mocked(watchReachability).mock.lastCall?.[0];
  const after = (seconds: number, isOnline?: boolean | null) => {
    if (isOnline !== undefined) act(() => report?.(isOnline));
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return result.current.isOffline;
  };
  expect([after(4, false), after(60, true), after(60, null)]).toEqual([false, false, false]);
  expect([after(4, false), after(1)]).toEqual([false, true]);
  act(() => result.current.tryAgain());
  expect([after(9), after(1)]).toEqual([false, true]);
  act(() => result.current.tryAgain());
  expect([after(1, true), after(60)]).toEqual([false, false]);
});
