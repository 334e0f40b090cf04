export type BluetoothState = 'PoweredOn' | 'PoweredOff' | 'Unsupported' | 'Unauthorized' | 'Resetting' | 'Unknown';

export type Bluetooth = {
  getBluetoothState: () => Promise<BluetoothState>;
  /** Reports the current state first, and then every change. */
  watchBluetoothState: (report: (state: BluetoothState) => void) => () => void;
  /** Opens the system settings, where the user can switch Bluetooth on. The app can't do that itself. */
  openBluetoothSettings: () => Promise<void>;
};
