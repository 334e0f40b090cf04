/*
 * Reads the Bluetooth state from the simulated phone, and only notes there that the settings were
 * opened.
 */
import type { Bluetooth } from './bluetooth.types';
import { simulatedPhone } from './simulatedPhone.web';

export const getBluetoothState: Bluetooth['getBluetoothState'] = async () => simulatedPhone.bluetooth.getState();

export const watchBluetoothState: Bluetooth['watchBluetoothState'] = (report) => {
  // Runs before the caller has received the function that unsubscribes.
  report(simulatedPhone.bluetooth.getState());
  return simulatedPhone.bluetooth.onChange(report);
};

export const openBluetoothSettings: Bluetooth['openBluetoothSettings'] = async () => {
  simulatedPhone.openedSettings.push('bluetooth');
};
