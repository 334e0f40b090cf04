import { Linking, Platform } from 'react-native';
import { BleManager } from 'react-native-ble-plx';
import type { Bluetooth } from './bluetooth.types';

export const getBluetoothState: Bluetooth['getBluetoothState'] = () => new BleManager().state();

export const watchBluetoothState: Bluetooth['watchBluetoothState'] = (report) => {
  const subscription = new BleManager().onStateChange(report, true);
  return () => subscription.remove();
};

/** On iOS an app can only open its own page in the settings. */
export const openBluetoothSettings: Bluetooth['openBluetoothSettings'] = () =>
  Platform.OS === 'android' ? Linking.sendIntent('android.settings.BLUETOOTH_SETTINGS') : Linking.openSettings();
