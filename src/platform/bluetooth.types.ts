export type BluetoothState = 'PoweredOn' | 'PoweredOff' | 'Unsupported' | 'Unauthorized' | 'Resetting' | 'Unknown';

export type Bluetooth = {
  getBluetoothState: () => Promise<BluetoothState>;
  /** Reports the current state first, then every change. */
  watchBluetoothState: (report: (state: BluetoothState) => void) => () => void;
  /** No app may switch Bluetooth on by itself. */
  openBluetoothSettings: () => Promise<void>;
};
