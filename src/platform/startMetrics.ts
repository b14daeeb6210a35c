/** The window's size and safe edges, known before the first screen is drawn. */
export { initialWindowMetrics as startMetrics } from 'react-native-safe-area-context';
