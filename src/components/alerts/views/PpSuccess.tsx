/** The partner program's toasts look like the app's own. */
export { DefaultInfo as PpSuccess } from './DefaultInfo';
