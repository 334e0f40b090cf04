/** "denied" may still be asked for; after "blocked" only the system settings help. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  getNotificationPermission: () => Promise<PermissionStatus>;
  requestNotificationPermission: () => Promise<PermissionStatus>;
  getLocationPermission: () => Promise<PermissionStatus>;
  /** iOS asks when the app starts to range beacons, not here. */
  requestLocationPermission: () => Promise<PermissionStatus>;
  /** Unavailable, and not needed, on iOS and before Android 12. */
  getBluetoothScanPermission: () => Promise<PermissionStatus>;
  requestBluetoothScanPermission: () => Promise<PermissionStatus>;
  /** Opens the app's own page in the system settings. */
  openSettings: () => Promise<void>;
};
