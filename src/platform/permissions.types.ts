/** "denied" may still be asked for; after "blocked" only the system settings help. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

type AskForPermission = () => Promise<PermissionStatus>;

export type Permissions = {
  getNotificationPermission: AskForPermission;
  requestNotificationPermission: AskForPermission;
  /** Opens the app's own page in the system settings. */
  openSettings: () => Promise<void>;
};
