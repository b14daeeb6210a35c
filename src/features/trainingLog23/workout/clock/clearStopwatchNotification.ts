export { clearStopwatchNotification } from './stopwatchNotification';
