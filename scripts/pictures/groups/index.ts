import type { PictureGroup } from '../picture';
import { introSlides } from './introSlides';
import { logos } from './logos';
import { mainTabs } from './mainTabs';

/** All pictures of the app, in the order of the image registry. */
export const groups: PictureGroup[] = [logos, mainTabs, introSlides];
