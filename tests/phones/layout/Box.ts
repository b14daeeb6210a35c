import { Edge, type Node } from 'yoga-layout/load';
import type { View } from '../native/DrawnViews';

type Place = { left: number; top: number; width: number; height: number };

/** Where a view lies. */
export class Box {
  /** Within the box around it. */
  place: Place = { left: 0, top: 0, width: 0, height: 0 };
  /** How far its content has been scrolled. */
  scrolled = { x: 0, y: 0 };
  boxes: Box[] = [];
  private isPlaced = false;

  constructor(
    public view: View,
    readonly node: Node,
    /** None for a window, which lies in front of all else. */
    readonly around?: Box,
  ) {}

  /** Says whether that is news. */
  moveTo({ left, top, width, height }: Place): boolean {
    const { place, isPlaced } = this;
    this.place = { left, top, width, height };
    this.isPlaced = true;
    const isSame =
      place.left === left && place.top === top && place.width === width && place.height === height;
    return !isPlaced || !isSame;
  }

  get width(): number {
    return this.place.width;
  }

  /** What is left for its content. */
  get innerWidth(): number {
    return this.width - this.inset(Edge.Left) - this.inset(Edge.Right);
  }

  inset(edge: Edge): number {
    return this.node.getComputedPadding(edge) + this.node.getComputedBorder(edge);
  }

  get height(): number {
    return this.place.height;
  }

  /** On the screen. */
  get x(): number {
    const { around } = this;
    return this.place.left + (around ? around.x - around.scrolled.x : 0);
  }

  get y(): number {
    const { around } = this;
    return this.place.top + (around ? around.y - around.scrolled.y : 0);
  }
}
