import type { Movement } from '../Movement';
import { abs } from './abs';
import { arms } from './arms';
import { back } from './back';
import { calves } from './calves';
import { cardio } from './cardio';
import { chest } from './chest';
import { glutes } from './glutes';
import { legs } from './legs';
import { mobility } from './mobility';
import { shoulders } from './shoulders';
import { stretching } from './stretching';

/** What content/atlas can name as a film. */
export const movements: Record<string, Movement> = {
  ...legs,
  ...glutes,
  ...back,
  ...chest,
  ...shoulders,
  ...arms,
  ...calves,
  ...abs,
  ...cardio,
  ...mobility,
  ...stretching,
};
