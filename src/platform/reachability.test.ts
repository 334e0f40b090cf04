/*
 * Checks that an iPhone's status comes from its network connection alone.
 */
import { NativeModules, Platform } from 'react-native';

const { watchReachability } = jest.requireActual<typeof import('./reachability')>('./reachability.ts');

it('reports an iPhone as online if it is connected to a network, without sending a request', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Would fail any request, and records whether one was sent.
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('blocked'));
  NativeModules.RNCNetInfo.getCurrentState.mockResolvedValue({ type: 'wifi', isConnected: true });
  // The promise's `resolve` serves as `report`, so the first report settles it.
  expect(await new Promise(watchReachability)).toBe(true);
  expect(fetch).not.toHaveBeenCalled();
});
