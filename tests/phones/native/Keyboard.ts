import type { Screen } from '../layout/Screen';
import type { DrawnViews, View } from './DrawnViews';

export const KEYBOARD_HEIGHT = 320;

/** The phone's keyboard, which is open while somebody types in a field. */
export class Keyboard {
  private field: View | undefined;

  constructor(
    private readonly screen: Screen,
    private readonly views: DrawnViews,
    private readonly tellAll: (type: string, event: object) => void,
  ) {}

  get isOpen(): boolean {
    return this.field !== undefined;
  }

  openFor(field: View): void {
    const { field: before } = this;
    if (before?.handle === field.handle) return;
    this.field = field;
    if (before) this.views.send(before, 'topBlur');
    this.views.send(field, 'topFocus');
    if (!before) this.tell('Show', KEYBOARD_HEIGHT);
  }

  isOpenFor = ({ handle }: View): boolean => this.field?.handle === handle;

  leave(field: View): void {
    if (!this.isOpenFor(field)) return;
    this.views.send(field, 'topBlur');
    this.close();
  }

  /** Its field may be gone by then. */
  close(): void {
    if (!this.field) return;
    this.field = undefined;
    this.tell('Hide', 0);
  }

  private tell(what: string, height: number): void {
    const { screen, tellAll } = this;
    const endCoordinates = {
      screenX: 0,
      screenY: screen.height - height,
      width: screen.width,
      height,
    };
    const event = { duration: 250, easing: 'keyboard', endCoordinates };
    if (screen.os === 'ios') tellAll(`keyboardWill${what}`, event);
    tellAll(`keyboardDid${what}`, event);
  }
}
