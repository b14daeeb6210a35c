/** All toasts, as one bundle: it loads with the first of them. */
export { BaseInfo } from './views/BaseInfo';
export { DefaultInfo } from './views/DefaultInfo';
export { PpSuccess } from './views/PpSuccess';
export { SocialSuccess } from './views/SocialSuccess';
