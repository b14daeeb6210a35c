import type { PictureGroup } from '../picture';
import { activityPictures } from './activities';
import { articleCategories } from './articleCategories';
import { avatars } from './avatars';
import { badges, lockedBadges } from './badges';
import { breathing } from './breathing';
import { challengeCategories, challengeDurations } from './challenges';
import { communityLogo } from './communityLogo';
import { introSlides } from './introSlides';
import { logos } from './logos';
import { mainTabs } from './mainTabs';
import { measurements } from './measurements';
import { menuIcons } from './menuIcons';
import { motivationClips } from './motivationClips';
import { partnerDietSteps } from './partnerDietSteps';
import { promotions } from './promotions';
import { serviceLogos } from './serviceLogos';
import { trainingRestrictions } from './trainingRestrictions';
import { valueIcons } from './valueIcons';
import { videoLogos } from './videoLogos';
import { waterGlasses } from './waterGlasses';

/** All pictures of the app, in the order of the image registry. */
export const groups: PictureGroup[] = [
  logos,
  mainTabs,
  introSlides,
  waterGlasses,
  challengeCategories,
  challengeDurations,
  menuIcons,
  videoLogos,
  measurements,
  breathing,
  trainingRestrictions,
  activityPictures,
  avatars,
  motivationClips,
  badges,
  lockedBadges,
  promotions,
  serviceLogos,
  articleCategories,
  valueIcons,
  partnerDietSteps,
  communityLogo,
];
