import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext, Script } from 'node:vm';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { DOUBLE_TAP_MS } from '@/platform/doubleTapMs';
import type { Box } from './layout/Box';
import type { Layout } from './layout/Layout';
import { isField } from './layout/measureText';
import { allShown, shownWindows } from './layout/shownBoxes';
import { Connection } from './native/Connection';
import { DrawnViews, type View } from './native/DrawnViews';
import { expoHalf } from './native/expoHalf';
import { takeAwayFromNode } from './native/hermes';
import { reactModules } from './native/reactModules';
import { renderer } from './native/renderer';

interface Options {
  layout: Layout;
  bundle: string;
  serviceUrl: string;
  /** What the app has stored there before. */
  records?: Record<string, string>;
  /** Takes whatever the app logs as an error, and what else shouldn't happen. */
  report: (...fault: unknown[]) => void;
  onDraw: (views: View[]) => void;
}

type DialogButton = { text: string; press: () => void };

/** A phone is at rest when so many looks in a row find nothing going on: a busy one skips none of them. */
const QUIET_LOOKS = 5;
const LOOK_MS = 5;
/** A timer that runs no longer than this is waited for. */
const SOON_MS = 300;
/** Some screens are never at rest. */
const LONGEST_MS = 15_000;

/**
 * A phone without a display. It runs a phone's own bundle, so all script of the app, of its libraries and
 * of React Native is real. What they ask of the phone's native half is answered by `native/`.
 */
export class Phone {
  readonly layout: Layout;
  readonly views: DrawnViews;
  readonly connection: Connection;
  readonly records: Map<string, string>;
  /** The buttons of each of the system's dialogs that wait for an answer, the newest last. */
  readonly dialogs: DialogButton[][] = [];

  /** The parts of React Native that its native half calls. */
  private readonly callable: Record<string, () => any> = {};
  private readonly soon = new Set<NodeJS.Timeout>();
  private draws = 0;

  constructor({ layout, bundle, serviceUrl, records, report, onDraw }: Options) {
    this.layout = layout;
    this.records = new Map(Object.entries(records ?? {}));
    this.views = new DrawnViews(layout, {
      onDraw: (views) => {
        this.draws += 1;
        onDraw(views);
      },
      tell: (type, event) => this.tell(type, event),
    });
    this.connection = new Connection(
      serviceUrl,
      (event, args) => this.tell(event, args),
      (call) => report(`the service refuses ${call}`),
    );

    const realm = createContext(this.globals(report));
    runInContext('globalThis.global = globalThis; Error.stackTraceLimit = 50', realm);
    takeAwayFromNode(runInContext('globalThis', realm));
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

  press(name: string): Promise<void> {
    return this.tap(this.find(name, ({ props }) => props.onClick));
  }

  async tap(button: Box): Promise<void> {
    const place = { locationX: button.width / 2, locationY: button.height / 2 };
    const at = { pageX: button.x + place.locationX, pageY: button.y + place.locationY };
    const touch = (isDown: boolean) => {
      const finger = { identifier: 0, ...place, ...at, timestamp: performance.now() };
      return { ...finger, touches: isDown ? [finger] : [], changedTouches: [finger] };
    };
    this.views.send(button.view, 'topTouchStart', touch(true));
    await pause(50);
    this.views.send(button.view, 'topTouchEnd', touch(false));
    await this.settled();
  }

  /** The keyboard stays open, as on a phone. */
  async type(field: string, text: string): Promise<void> {
    const { view: input } = this.find(field, isField);
    this.views.keyboard.openFor(input);
    this.views.send(input, 'topChange', { text, eventCount: 1 });
    await this.settled();
  }

  /** By Android's own button; on an iPhone as the header's does it. */
  async goBack(): Promise<void> {
    const [, ...over] = this.windows;
    if (over.length > 0) this.views.send(over.at(-1)!.view, 'topRequestClose');
    else if (this.layout.screen.os === 'android') this.tell('hardwareBackPress');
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

  /** The windows on screen, the one in front last. */
  get windows(): Box[] {
    return shownWindows(this.layout.windows);
  }

  /**
   * The beginning of a name is enough. Of several the one that is called just so, else the first on the last
   * screen or window that has one.
   */
  private find(name: string, isWanted: (view: View) => boolean): Box {
    const nameOf = ({ view }: Box) => this.views.nameOf(view);
    const all = [...allShown(this.windows)].filter(({ view }) => isWanted(view));
    const found = all.filter((box) => nameOf(box).startsWith(name));
    const inFront = found.filter((box) => screenOf(box) === screenOf(found.at(-1)!));
    const match = inFront.find((box) => nameOf(box) === name) ?? inFront[0];
    if (!match) throw new Error(`No "${name}" here, but ${all.map(nameOf).join(' | ')}`);
    return match;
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
      nativeFabricUIManager: renderer(this.views),
      nativeModuleProxy: reactModules(this),
      expo: expoHalf(),
    };
  }
}

const screenOf = (box: Box): Box =>
  box.around && box.view.name !== 'RNSScreen' ? screenOf(box.around) : box;
