/** `denied`: the app can still request the permission. `blocked`: the user can only grant it in the system settings.
 * `unavailable`: the phone doesn't have this permission, and the app doesn't need it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  getNotificationPermission: () => Promise<PermissionStatus>;
  requestNotificationPermission: () => Promise<PermissionStatus>;
  getLocationPermission: () => Promise<PermissionStatus>;
  /** Only returns the current status on iOS, where `startRanging` requests the permission. */
  requestLocationPermission: () => Promise<PermissionStatus>;
  /** `unavailable` on iOS and before Android 12. */
  getBluetoothScanPermission: () => Promise<PermissionStatus>;
  requestBluetoothScanPermission: () => Promise<PermissionStatus>;
  /** Opens the app's own page in the system settings. */
  openSettings: () => Promise<void>;
};
