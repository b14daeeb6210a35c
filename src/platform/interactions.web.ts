// @ts-expect-error Phones no longer have one, so the types lack the browser's too.
import { InteractionManager } from 'react-native';

// Lists draw what lies further down once no animation runs. While one runs without end, on a tab beneath
// for instance, they would stay at their first ten rows. On phones animations don't count any more.
const NONE = -1;
InteractionManager.createInteractionHandle = () => NONE;
