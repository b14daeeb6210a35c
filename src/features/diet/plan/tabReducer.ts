import type { PlanMode } from '../records';

export type PlanBrowseState = {
  /** The first load of the plan has settled; until then there is only a loader. */
  init: boolean;
  showCalendar: boolean;
  mode: PlanMode;
  /** The shown page, counted in days from today. */
  index: number;
};

export type PlanBrowseAction =
  | { type: 'INIT' }
  | { type: 'SHOW_CALENDAR'; show?: boolean }
  | { type: 'CHANGE_MODE'; mode?: PlanMode }
  | { type: 'UPDATE_BY_INDEX'; index: number }
  | { type: 'UPDATE_BY_DATE'; date: string }
  | { type: 'PREV_DATE' }
  | { type: 'NEXT_DATE' };

export type PlanBrowseDispatch = (action: PlanBrowseAction) => void;

export const planBrowseDefaults: PlanBrowseState = {
  init: false,
  showCalendar: false,
  mode: 'own',
  index: 0,
};

/** What the screen remembers. What an action does to the pager stands in `movePager`. */
export function tabReducer(state: PlanBrowseState, action: PlanBrowseAction): PlanBrowseState {
  switch (action.type) {
    case 'INIT':
      return { ...state, init: true };
    case 'SHOW_CALENDAR':
      return { ...state, showCalendar: action.show ?? true };
    case 'CHANGE_MODE':
      return { ...state, mode: action.mode ?? 'own' };
    case 'UPDATE_BY_INDEX':
      return { ...state, index: action.index };
    case 'UPDATE_BY_DATE':
      return { ...state, showCalendar: false };
    default:
      return state;
  }
}
