import type { Code, CodeType } from './CodeCamera';
import type { DeviceContact } from './contacts';
import { createEventSource } from './eventSource.web';
import type { LocalNotification, NewNotification, NotificationChannel } from './LocalNotification';
import type { PermissionKind, PermissionState } from './permissions';
import type { RemoteMessage } from './RemoteMessage';

type Permission = { state: PermissionState; answerToRequest: PermissionState };

type Alarm = { notification: NewNotification; time: number };

/** What outlives a page load, as it would outlive the app on a phone. */
type Kept = {
  permissions: Record<PermissionKind | 'notifications' | 'exactAlarms' | 'health', Permission>;
  /** What was walked by day; null: as somebody walks who lives in the demo. */
  walked: Record<string, { steps?: number; distance?: number }> | null;
  startedBy: RemoteMessage | null;
  launchLink: string | null;
  alarms: Alarm[];
  channels: NotificationChannel[];
};

const STORAGE_KEY = 'tervantaPhone';

function readKept(): Kept {
  const first: Kept = {
    permissions: {
      camera: { state: 'denied', answerToRequest: 'granted' },
      photoLibrary: { state: 'denied', answerToRequest: 'granted' },
      contacts: { state: 'denied', answerToRequest: 'granted' },
      notifications: { state: 'denied', answerToRequest: 'denied' },
      exactAlarms: { state: 'granted', answerToRequest: 'granted' },
      health: { state: 'denied', answerToRequest: 'granted' },
    },
    walked: null,
    startedBy: null,
    launchLink: null,
    alarms: [],
    channels: [],
  };
  try {
    const stored = JSON.parse(sessionStorage.getItem(STORAGE_KEY) ?? '{}') as Partial<Kept>;
    return { ...first, ...stored, permissions: { ...first.permissions, ...stored.permissions } };
  } catch {
    return first; // unreadable
  }
}

const kept = readKept();
let startedBy = kept.startedBy;
const keep = () => {
  try {
    sessionStorage.setItem(STORAGE_KEY, JSON.stringify(kept));
  } catch {
    // Full: it holds until the page closes.
  }
};

const { launchLink } = kept;
if (launchLink) {
  kept.launchLink = null; // it starts the app once
  keep();
}

/** The parts of a phone that a browser lacks; the stand-ins beside this file read them. */
export const browserPhone = {
  received: createEventSource<RemoteMessage>(),
  opened: createEventSource<RemoteMessage>(),
  launchLink,
  linkOpened: createEventSource<string>(),
  pressed: createEventSource<LocalNotification>(),
  pressedInBackground: createEventSource<LocalNotification>(),
  stepsCounted: createEventSource<void>(),
  getWalked: () => kept.walked,
  codeHeldUp: null as Code | null,
  /** What the browser itself shows, by id. */
  shown: new Map<string, Notification>(),

  setAlarms(alarms: Alarm[]): void {
    phoneControls.notifications.alarms = kept.alarms = alarms;
    keep();
  },

  addChannel(channel: NotificationChannel): void {
    const others = kept.channels.filter(({ id }) => id !== channel.id);
    phoneControls.notifications.channels = kept.channels = [...others, channel];
    keep();
  },

  getPermission: (kind: keyof Kept['permissions']): PermissionState => kept.permissions[kind].state,

  requestPermission(kind: keyof Kept['permissions']): PermissionState {
    const permission = kept.permissions[kind];
    // Only "denied" lets a phone ask; any other state stands.
    if (permission.state === 'denied') permission.state = permission.answerToRequest;
    keep();
    return permission.state;
  },

  /** What this page load was started by, told once; one set meanwhile is for the next load. */
  takeStartMessage(): RemoteMessage | null {
    const message = startedBy;
    if (kept.startedBy === message) kept.startedBy = null;
    startedBy = null;
    keep();
    return message;
  },
};

/** Where a journey plays the phone: `window.tervantaPhone`. */
export const phoneControls = {
  push: {
    /** A message arrives while the app is in the foreground. */
    receive: browserPhone.received.tell,
    /** The user presses a message and so brings the app back from the background. */
    open: browserPhone.opened.tell,
    /** The next page load counts as started by a press on this message. */
    startWith(message: RemoteMessage): void {
      kept.startedBy = message;
      keep();
    },
  },
  links: {
    /** A link into the app is followed while it runs. */
    open: browserPhone.linkOpened.tell,
    /** The next page load counts as started by this link. */
    startWith(address: string): void {
      kept.launchLink = address;
      keep();
    },
  },
  /** The newest version in the app store; "" where it can't be told. */
  store: { version: '', storeUrl: '' },
  notifications: {
    press: browserPhone.pressed.tell,
    pressInBackground: browserPhone.pressedInBackground.tell,
    /** What lies in the system's notification list; a journey may put something there. */
    delivered: [] as LocalNotification[],
    /** What is to ring later; they hold over page loads, as does the next. */
    alarms: kept.alarms,
    channels: kept.channels,
    badge: 0,
  },
  permissions: {
    /** Holds over page loads. Without `answerToRequest` a request changes nothing. */
    set(
      kind: keyof Kept['permissions'],
      state: PermissionState,
      answerToRequest: PermissionState = state,
    ): void {
      kept.permissions[kind] = { state, answerToRequest };
      keep();
    },
  },
  /** The steps that the phone has counted: `health.walk({ '2026-06-05': { steps: 5200, distance: 3900 } })` */
  health: {
    walk(days: NonNullable<Kept['walked']>): void {
      kept.walked = { ...kept.walked, ...days };
      keep();
      browserPhone.stepsCounted.tell();
    },
  },
  camera: {
    isOn: false,
    isTorchOn: false,
    /** The code stays in the picture until it is taken away, also while the camera is off. */
    holdUp(data: string, type: CodeType = 'ean13'): void {
      browserPhone.codeHeldUp = { type, data };
    },
    takeAway(): void {
      browserPhone.codeHeldUp = null;
    },
  },
  /** The address book; some of the demo's members are in it. */
  contacts: [
    { recordID: '12', displayName: 'Basia z pracy', phoneNumbers: [{ number: '500 100 001' }] },
    { recordID: '3', displayName: 'Tomek Biegacz', phoneNumbers: [{ number: '+48500100002' }] },
    { recordID: '7', displayName: 'Mama', phoneNumbers: [{ number: '601 222 333' }] },
    { recordID: '41', displayName: 'Dentysta', phoneNumbers: [{ number: '61 855 12 34' }] },
    { recordID: '100', displayName: 'Kinga', phoneNumbers: [{ number: '500-100-003' }] },
  ] as DeviceContact[],
  /** Addresses opened outside the app; "app-settings:" is the app's page in the system settings. */
  opened: [] as string[],
  shared: [] as { message: string; title?: string; url?: string }[],
  /** Pictures that went to the share sheet, and to the photo library. */
  sharedFiles: [] as string[],
  savedFiles: [] as string[],
  copied: [] as string[],
  screen: { orientation: 'any' as 'any' | 'portrait' | 'landscape', hasStatusBar: true },
  /** What was heard and felt: "beep", "dbeep", "vibration". */
  signals: [] as string[],
  /** What went to analytics. */
  logged: [] as { event: string; [parameter: string]: string }[],
};

export type PhoneControls = typeof phoneControls;

declare global {
  interface Window {
    tervantaPhone: PhoneControls;
  }
}

window.tervantaPhone = phoneControls;
