import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext, Script } from 'node:vm';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { DOUBLE_TAP_MS } from '@/platform/doubleTapMs';
import { Connection } from './native/Connection';
import { DrawnViews, type View } from './native/DrawnViews';
import { expoHalf } from './native/expoHalf';
import { reactModules } from './native/reactModules';

interface Options {
  os: 'android' | 'ios';
  bundle: string;
  serviceUrl: string;
  /** Takes whatever the app logs as an error, and what else shouldn't happen. */
  report: (...fault: unknown[]) => void;
  onDraw: (views: View[]) => void;
}

type DialogButton = { text: string; press: () => void };

/** A phone is at rest when so many looks in a row find nothing going on: a busy one skips none of them. */
const QUIET_LOOKS = 5;
const LOOK_MS = 5;
/** A timer that runs no longer than this is waited for. */
const SOON_MS = 500;
const KEYBOARD = { screenX: 0, screenY: 508, width: 390, height: 336 };
/** Some screens are never at rest. */
const LONGEST_MS = 15_000;

/**
 * A phone without a display. It runs a phone's own bundle, so all script of the app, of its libraries and
 * of React Native is real. What they ask of the phone's native half is answered by `native/`.
 */
export class Phone {
  readonly os: Options['os'];
  readonly views: DrawnViews;
  readonly connection: Connection;
  /** The buttons of each of the system's dialogs that wait for an answer, the newest last. */
  readonly dialogs: DialogButton[][] = [];

  /** The parts of React Native that its native half calls. */
  private readonly callable: Record<string, () => any> = {};
  private readonly soon = new Set<NodeJS.Timeout>();
  private draws = 0;

  constructor({ os, bundle, serviceUrl, report, onDraw }: Options) {
    this.os = os;
    this.views = new DrawnViews((views) => {
      this.draws += 1;
      onDraw(views);
    });
    this.connection = new Connection(
      serviceUrl,
      (event, args) => this.tell(event, args),
      (call) => report(`the service refuses ${call}`),
    );

    const realm = createContext(this.globals(report));
    runInContext('globalThis.global = globalThis; Error.stackTraceLimit = 50', realm);
    new Script(readFileSync(bundle, 'utf8'), { filename: bundle }).runInContext(realm);
    const start = { rootTag: 1, initialProps: {}, fabric: true };
    this.callable.AppRegistry!().runApplication('tervanta', start);
  }

  /** Resolves once no request is under way, nothing is drawn and nothing is about to happen by itself. */
  async settled(): Promise<void> {
    const end = Date.now() + LONGEST_MS;
    let quietLooks = 0;
    while (quietLooks < QUIET_LOOKS && Date.now() < end) {
      const { draws } = this;
      await pause(LOOK_MS);
      const isBusy = this.draws > draws || this.soon.size > 0 || this.connection.openRequests > 0;
      quietLooks = isBusy ? 0 : quietLooks + 1;
    }
  }

  /** Taps the topmost button of that name. */
  async press(name: string): Promise<void> {
    const button = this.find(name, ({ props }) => props.onStartShouldSetResponder);
    const finger = { identifier: 0, pageX: 100, pageY: 100, locationX: 1, locationY: 1 };
    const touch = (isDown: boolean) => {
      const now = { ...finger, timestamp: performance.now() };
      return { ...now, touches: isDown ? [now] : [], changedTouches: [now] };
    };
    this.views.send(button, 'topTouchStart', touch(true));
    await pause(50);
    this.views.send(button, 'topTouchEnd', touch(false));
    await this.settled();
  }

  /** The keyboard stays open: what is pressed next must not need a second tap. */
  async type(field: string, text: string): Promise<void> {
    const input = this.find(field, ({ name }) => name.includes('TextInput'));
    this.views.send(input, 'topFocus');
    this.tell('keyboardDidShow', { endCoordinates: KEYBOARD });
    this.views.send(input, 'topChange', { text, eventCount: 1 });
    await this.settled();
  }

  /** By Android's own button; on an iPhone as the header's does it. */
  async goBack(): Promise<void> {
    if (this.os === 'android') this.tell('hardwareBackPress');
    else this.navigation.goBack();
    await this.settled();
  }

  /** Presses the first button of the newest dialog that says so, else simply its first. */
  async answerDialog(answer: RegExp): Promise<void> {
    await pause(DOUBLE_TAP_MS); // the app takes no quicker answer
    const buttons = this.dialogs.pop() ?? [];
    (buttons.find(({ text }) => answer.test(text)) ?? buttons[0])?.press();
    await this.settled();
  }

  /** The app offers no way in: its navigation container is found among what React keeps of the views. */
  get navigation() {
    let root = this.views.all().next().value?.handle;
    while (root?.return) root = root.return;
    const parts = [root?.stateNode.current];
    while (parts.length > 0) {
      const part = parts.pop();
      if (!part) continue;
      const container = part.memoizedProps?.value;
      if (container?.resetRoot) return container as NavigationContainerRef<ParamListBase>;
      parts.push(part.sibling, part.child);
    }
    throw new Error('The app shows no screens');
  }

  private find(name: string, isWanted: (view: View) => boolean): View {
    const nameOf = (view: View) => view.props.accessibilityLabel ?? this.views.textIn(view);
    const found = [...this.views.all()].findLast((view) => isWanted(view) && nameOf(view) === name);
    if (!found) throw new Error(`Nothing here is called "${name}"`);
    return found;
  }

  /** An event that is no view's. */
  private tell(event: string, args?: unknown): void {
    setImmediate(() => this.callable.RCTDeviceEventEmitter!().emit(event, args));
  }

  readonly setTimeout = (run: (...args: any[]) => void, ms = 0, ...args: unknown[]) => {
    const timer = setTimeout(() => {
      this.soon.delete(timer);
      run(...args);
    }, ms);
    if (ms <= SOON_MS) this.soon.add(timer);
    return timer;
  };

  private readonly clearTimeout = (timer: NodeJS.Timeout) => {
    this.soon.delete(timer);
    clearTimeout(timer);
  };

  private globals(report: Options['report']): object {
    const { setTimeout, clearTimeout } = this;
    const keepQuiet = () => undefined;
    return {
      // What the phones' engine offers to every script.
      console: {
        log: keepQuiet,
        info: keepQuiet,
        debug: keepQuiet,
        warn: keepQuiet,
        error: report,
        assert: (holds: unknown, ...what: unknown[]) => void (holds || report(...what)),
      },
      setTimeout,
      clearTimeout,
      setInterval,
      clearInterval,
      requestAnimationFrame: (draw: (now: number) => void) =>
        setTimeout(() => draw(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
      TextEncoder,
      atob,
      btoa,
      HermesInternal: { hasPromise: () => true },
      // Where React Native and Expo look for their native halves.
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => any) => (this.callable[name] = load),
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      nativePerformanceNow: () => performance.now(),
      nativeFabricUIManager: this.views.renderer,
      nativeModuleProxy: reactModules(this),
      expo: expoHalf(),
    };
  }
}
