import type { Beacon } from './beacons.types';
import type { BluetoothState } from './bluetooth.types';
import type { CalendarEvent } from './calendar.types';
import { createEventEmitter } from './eventEmitter';
import type { PermissionStatus } from './permissions.types';
import type { PushMessage } from './push.types';

/** Creates a value that survives a reload of the page, just as settings of a real phone survive a restart of the app.
 * In Jest, which has no `sessionStorage`, the value is only kept in memory. */
function createStoredValue<Value>(name: string, initial: Value) {
  const storage: Storage | undefined = globalThis.sessionStorage;
  const storageKey = `phone.${name}`;
  const stored = storage?.getItem(storageKey);
  let current: Value = stored ? JSON.parse(stored) : initial;
  return {
    read: () => current,
    write: (value: Value) => {
      current = value;
      storage?.setItem(storageKey, JSON.stringify(value));
    },
  };
}

type Permission = 'notifications' | 'location' | 'bluetoothScan';
type PermissionAnswers = Record<Permission, PermissionStatus>;

const statuses = createStoredValue<PermissionAnswers>('permissions', {
  notifications: 'denied',
  location: 'denied',
  bluetoothScan: 'denied',
});
const userAnswers: PermissionAnswers = { notifications: 'granted', location: 'granted', bluetoothScan: 'granted' };

const permissions = {
  get: (permission: Permission) => statuses.read()[permission],
  set: (permission: Permission, status: PermissionStatus) =>
    statuses.write({ ...statuses.read(), [permission]: status }),
  /** Sets what the user will answer when the app requests the permission. */
  willAnswer: (permission: Permission, answer: PermissionStatus) => {
    userAnswers[permission] = answer;
  },
  /** Like a real phone, asks the user only if they have not decided yet. */
  request: (permission: Permission) => {
    if (permissions.get(permission) === 'denied') permissions.set(permission, userAnswers[permission]);
    return permissions.get(permission);
  },
};

const received = createEventEmitter<PushMessage>();
const opened = createEventEmitter<PushMessage>();
const initialNotification = createStoredValue<PushMessage | null>('startingNotification', null);

const notifications = {
  /** All local notifications that were shown, the oldest first. */
  shown: [] as PushMessage[],
  onReceived: received.subscribe,
  onOpened: opened.subscribe,
  receive: received.emit,
  tap: opened.emit,
  /** Simulates a tap on a notification while the app is closed. */
  startAppFrom: (message: PushMessage) => {
    initialNotification.write(message);
    location.reload();
  },
  /** Returns the notification that started the app, but only once. */
  takeInitial: () => {
    const message = initialNotification.read();
    initialNotification.write(null);
    return message;
  },
};

const linkOpened = createEventEmitter<string>();
const links = { open: linkOpened.emit, onOpened: linkOpened.subscribe };

const bluetoothChanged = createEventEmitter<BluetoothState>();
let bluetoothState: BluetoothState = 'PoweredOn';

const bluetooth = {
  getState: () => bluetoothState,
  setState: (state: BluetoothState) => {
    bluetoothState = state;
    bluetoothChanged.emit(state);
  },
  onChange: bluetoothChanged.subscribe,
};

const RANGING_CYCLE_MS = 1000;
type Door = Pick<Beacon, 'major' | 'minor'>;

const beaconsRanged = createEventEmitter<Beacon[]>();
const locationServicesStatus = createEventEmitter<boolean>();
let isLocationOn = true;
let doorsInRange: Door[] = [];
let rangingTimer: ReturnType<typeof setInterval> | undefined;

/** The beacons at doors near the phone. They have the UUID of whichever region the app is ranging. */
const beacons = {
  show: (door: Door) => {
    beacons.hide(door);
    doorsInRange.push(door);
  },
  hide: ({ major, minor }: Door) => {
    doorsInRange = doorsInRange.filter((door) => door.major !== major || door.minor !== minor);
  },
  startRanging: (uuid: string) => {
    clearInterval(rangingTimer);
    rangingTimer = setInterval(() => {
      const doorsFound = isLocationOn && bluetoothState === 'PoweredOn' ? doorsInRange : [];
      beaconsRanged.emit(doorsFound.map(({ major, minor }) => ({ uuid, major, minor })));
      locationServicesStatus.emit(isLocationOn);
    }, RANGING_CYCLE_MS);
  },
  stopRanging: () => clearInterval(rangingTimer),
  onRanged: beaconsRanged.subscribe,
  /** Switches the phone's location on or off for all apps. The permission of this app is separate. */
  switchLocation: (isOn: boolean) => {
    isLocationOn = isOn;
  },
  watchLocationServices: locationServicesStatus.subscribe,
};

type CalendarAnswer = 'saved' | 'canceled' | 'refused';
let calendarAnswer: CalendarAnswer = 'saved';

const calendar = {
  events: [] as CalendarEvent[],
  /** Sets what the user will do in the dialog for a new event. `refused` means that they don't let the app use the
   * calendar. */
  willAnswer: (answer: CalendarAnswer) => {
    calendarAnswer = answer;
  },
  add: (event: CalendarEvent) => {
    if (calendarAnswer === 'refused') throw new Error('No permission to use the calendar');
    if (calendarAnswer === 'saved') calendar.events.push(event);
    return calendarAnswer;
  },
};

type BackListener = () => boolean;
let backListeners: BackListener[] = [];

function onBack(listener: BackListener) {
  backListeners = [listener, ...backListeners];
  return () => {
    backListeners = backListeners.filter((existing) => existing !== listener);
  };
}

/** Presses the phone's back button, and returns whether the app handled it. An open dialog gets the press first, as the
 * Escape key, because that is what closes dialogs in React Native Web. */
function pressBack(): boolean {
  const dialog = globalThis.document?.querySelector('[role="dialog"][aria-modal="true"]');
  if (!dialog) return backListeners.some((listener) => listener());
  dialog.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return true;
}

const analytics = {
  isCollecting: false,
  userId: null as string | null,
  userProperties: {} as Record<string, string | null>,
  screens: [] as string[],
  events: [] as { name: string; parameters: Record<string, unknown> }[],
};

const crashReports = { userId: '', errors: [] as Error[] };

/** Simulates the phone for the web variants of the platform modules. Journeys and tests can control and inspect it. */
export const simulatedPhone = {
  permissions,
  notifications,
  links,
  bluetooth,
  beacons,
  calendar,
  onBack,
  pressBack,
  analytics,
  crashReports,
  /** The names of the settings pages that the app has opened, the oldest first. */
  openedSettings: [] as string[],
};

declare global {
  var phone: typeof simulatedPhone | undefined;
}

/** In these builds, `phone` in the browser's console controls the simulated phone. */
const CONTROLLABLE_BUILDS = ['development', 'e2e'];
if (CONTROLLABLE_BUILDS.includes(process.env.EXPO_PUBLIC_ENV_TYPE ?? '')) globalThis.phone = simulatedPhone;
