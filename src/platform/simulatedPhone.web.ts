import type { Beacon } from './beacons.types';
import type { BluetoothState } from './bluetooth.types';
import type { CalendarEvent } from './calendar.types';
import { createSignal } from './eventEmitter';
import type { PermissionStatus } from './permissions.types';
import type { PushMessage } from './push.types';

/** What a real phone still knows when the app starts again. Jest has no session: there the phone forgets it. */
function createRecord<Value>(name: string, initial: Value) {
  const storage: Storage | undefined = globalThis.sessionStorage;
  const place = `phone.${name}`;
  const stored = storage?.getItem(place);
  let current: Value = stored ? JSON.parse(stored) : initial;
  return {
    read: () => current,
    write: (value: Value) => {
      current = value;
      storage?.setItem(place, JSON.stringify(value));
    },
  };
}

type Permission = 'notifications' | 'location' | 'bluetoothScan';
type PermissionAnswers = Record<Permission, PermissionStatus>;

const statuses = createRecord<PermissionAnswers>('permissions', {
  notifications: 'denied',
  location: 'denied',
  bluetoothScan: 'denied',
});
const answers: PermissionAnswers = { notifications: 'granted', location: 'granted', bluetoothScan: 'granted' };

const permissions = {
  get: (permission: Permission) => statuses.read()[permission],
  set: (permission: Permission, status: PermissionStatus) =>
    statuses.write({ ...statuses.read(), [permission]: status }),
  /** What the user will answer when the app asks. */
  willAnswer: (permission: Permission, answer: PermissionStatus) => {
    answers[permission] = answer;
  },
  /** The system asks only while the answer is open. */
  request: (permission: Permission) => {
    if (permissions.get(permission) === 'denied') permissions.set(permission, answers[permission]);
    return permissions.get(permission);
  },
};

const received = createSignal<PushMessage>();
const opened = createSignal<PushMessage>();
const starting = createRecord<PushMessage | null>('startingNotification', null);

const notifications = {
  /** Local notifications in the order in which they were shown. */
  shown: [] as PushMessage[],
  onReceived: received.listen,
  onOpened: opened.listen,
  receive: received.send,
  tap: opened.send,
  /** Taps a notification while the app is closed. */
  startAppFrom: (message: PushMessage) => {
    starting.write(message);
    location.reload();
  },
  takeStarting: () => {
    const message = starting.read();
    starting.write(null);
    return message;
  },
};

const linkOpened = createSignal<string>();
const links = { open: linkOpened.send, onOpened: linkOpened.listen };

const bluetoothChanged = createSignal<BluetoothState>();
let bluetoothState: BluetoothState = 'PoweredOn';

const bluetooth = {
  getState: () => bluetoothState,
  setState: (state: BluetoothState) => {
    bluetoothState = state;
    bluetoothChanged.send(state);
  },
  onChange: bluetoothChanged.listen,
};

const RANGING_CYCLE_MS = 1000;
type Door = Pick<Beacon, 'major' | 'minor'>;

const beaconsRanged = createSignal<Beacon[]>();
const locationSwitched = createSignal<boolean>();
let isLocationOn = true;
let doorsInRange: Door[] = [];
let rangingCycle: ReturnType<typeof setInterval> | undefined;

/** The doors near the phone carry the id of whichever region the app ranges. */
const beacons = {
  show: (door: Door) => {
    beacons.hide(door);
    doorsInRange.push(door);
  },
  hide: ({ major, minor }: Door) => {
    doorsInRange = doorsInRange.filter((door) => door.major !== major || door.minor !== minor);
  },
  startRanging: (uuid: string) => {
    clearInterval(rangingCycle);
    rangingCycle = setInterval(() => {
      const heard = isLocationOn && bluetoothState === 'PoweredOn' ? doorsInRange : [];
      beaconsRanged.send(heard.map(({ major, minor }) => ({ uuid, major, minor })));
      locationSwitched.send(isLocationOn);
    }, RANGING_CYCLE_MS);
  },
  stopRanging: () => clearInterval(rangingCycle),
  onRanged: beaconsRanged.listen,
  /** Not the permission of this app, but the switch for all of them. */
  switchLocation: (isOn: boolean) => {
    isLocationOn = isOn;
  },
  onLocationSwitched: locationSwitched.listen,
};

type CalendarAnswer = 'saved' | 'canceled' | 'refused';
let calendarAnswer: CalendarAnswer = 'saved';

const calendar = {
  events: [] as CalendarEvent[],
  /** What the user will do in the dialog for a new event. */
  willAnswer: (answer: CalendarAnswer) => {
    calendarAnswer = answer;
  },
  add: (event: CalendarEvent) => {
    if (calendarAnswer === 'refused') throw new Error('The app may not use the calendar');
    if (calendarAnswer === 'saved') calendar.events.push(event);
    return calendarAnswer;
  },
};

type BackListener = () => boolean;
let backListeners: BackListener[] = [];

function onBack(listener: BackListener) {
  backListeners = [listener, ...backListeners];
  return () => {
    backListeners = backListeners.filter((other) => other !== listener);
  };
}

/** Answers whether the app used the key. A dialog has it before the screen below, and knows it as Escape. */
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

/** The phone that a browser is not: what the web variants share, and what a journey steers and reads. */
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
  /** The settings pages that the app has opened. */
  openedSettings: [] as string[],
};

declare global {
  var phone: typeof simulatedPhone | undefined;
}

const STEERABLE_BUILDS = ['development', 'e2e'];
if (STEERABLE_BUILDS.includes(process.env.EXPO_PUBLIC_ENV_TYPE ?? '')) globalThis.phone = simulatedPhone;
