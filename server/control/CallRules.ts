import { type CallPattern, matchesCall } from './callPattern';
import type { Holes } from './withHoles';

/** What shall happen to the next calls of a path instead of, or on top of, the usual. */
export type RuleOrder = { call: CallPattern; times?: number } & (
  | { kind: 'refuse'; status?: number; body: unknown }
  | { kind: 'delay'; ms: number }
  | { kind: 'hold' }
  | { kind: 'drop' }
  | ({ kind: 'holes' } & Holes)
);

export type RuleKind = RuleOrder['kind'];

interface Rule {
  order: RuleOrder;
  callsLeft: number;
  released: Promise<void>;
  release: () => void;
}

export class CallRules {
  private readonly rules = new Map<string, Rule>();
  private count = 0;

  add(order: RuleOrder): string {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    const id = String(++this.count);
    this.rules.set(id, { order, callsLeft: order.times ?? 1, released, release });
    return id;
  }

  /** Lets held calls go on; one that hasn't come yet will not be held at all. */
  release(id: string): boolean {
    const rule = this.rules.get(id);
    if (!rule) return false;
    rule.callsLeft = 0;
    rule.release();
    return true;
  }

  /** Forgets all rules; what is held goes on. */
  clear(): void {
    for (const id of this.rules.keys()) this.release(id);
    this.rules.clear();
  }

  /** The oldest rule of a kind that fits the call, which uses it up by one. */
  take<Kind extends RuleKind>(
    kind: Kind,
    method: string,
    path: string,
  ): { order: Extract<RuleOrder, { kind: Kind }>; released: Promise<void> } | undefined {
    for (const rule of this.rules.values()) {
      const { order } = rule;
      if (rule.callsLeft < 1 || order.kind !== kind) continue;
      if (!matchesCall(order.call, method, path)) continue;
      rule.callsLeft -= 1;
      return {
        order: order as Extract<RuleOrder, { kind: Kind }>,
        released: rule.released,
      };
    }
    return undefined;
  }
}
