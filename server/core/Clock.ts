import { addDays, format } from 'date-fns';

/** The service's time. It can be set, and runs on from there. */
export class Clock {
  private offset = 0;

  constructor(private readonly realNow: () => Date = () => new Date()) {}

  now(): Date {
    return new Date(this.realNow().getTime() + this.offset);
  }

  /** null: back to the real time. */
  set(time: Date | null): void {
    this.offset = time ? time.getTime() - this.realNow().getTime() : 0;
  }

  /** The local day, "YYYY-MM-DD", so many days from today. */
  day(daysFromToday = 0): string {
    return format(addDays(this.now(), daysFromToday), 'yyyy-MM-dd');
  }

  /** "YYYY-MM-DD HH:mm:ss" */
  timestamp(daysFromToday = 0): string {
    return format(addDays(this.now(), daysFromToday), 'yyyy-MM-dd HH:mm:ss');
  }
}
