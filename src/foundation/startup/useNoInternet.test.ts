/*
 * Drives the hook with fake time and hand-made network reports, so that its five-second and
 * ten-second limits can be checked to the second. The callback that the hook hands to the mocked
 * `watchReachability` is the way in, and `isOffline` is the way out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { watchReachability } from '@/platform/reachability';
import { useNoInternet } from './useNoInternet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const renderNoInternetHook = () => {
  const { result } = renderHook(useNoInternet);
  const report = jest.mocked(watchReachability).mock.lastCall?.[0];
  /** Reports a new network status, if one is given, and returns `isOffline` after some seconds. */
  const after = (seconds: number, isOnline?: boolean | null) => {
    // Null is a real report of an unknown status, so only undefined means that no report is made.
    if (isOnline !== undefined) act(() => report?.(isOnline));
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return result.current.isOffline;
  };
  return { after, tryAgain: () => act(() => result.current.tryAgain()) };
};

it('isOffline becomes true after five seconds without a network', () => {
  const { after } = renderNoInternetHook();
  // The report of true comes at four seconds and cancels the running timer, so the 60 seconds
  // after it change nothing. Null starts no timer either.
  expect([after(4, false), after(60, true), after(60, null)]).toEqual([false, false, false]);
  expect([after(4, false), after(1)]).toEqual([false, true]);
});

it('isOffline is false for ten seconds after the member has pressed "Try again"', () => {
  const { after, tryAgain } = renderNoInternetHook();
  expect(after(5, false)).toBe(true);
  tryAgain();
  expect([after(9), after(1)]).toEqual([false, true]);
  tryAgain();
  // The network returns during the second pause, so `isOffline` stays false when that pause ends
  // after ten seconds.
  expect([after(1, true), after(60)]).toEqual([false, false]);
});
