export type DayDot = {
  key: string;
  color: string;
  /** What the dot means, for screen readers: "Twoje posiłki". */
  label?: string;
};

/** How a day looks beside its number. Everything here may stand together on one day. */
export type DayMark = {
  /** Shown below the number, in this order. */
  dots?: readonly DayDot[];
  /** The day's part of a period: neighbouring days of one week join to a band. */
  band?: {
    color: string;
    /** The period's first or last day: the band is round at that end. */
    starts?: boolean;
    ends?: boolean;
  };
  textColor?: string;
  cellColor?: string;
  bold?: boolean;
  /** What the colours mean, for screen readers: "Dzień planu". */
  label?: string;
};

/** By day, "YYYY-MM-DD". */
export type DayMarks = Readonly<Record<string, DayMark | undefined>>;
