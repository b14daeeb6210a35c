import { useWindowDimensions } from 'react-native';

/** How many lines a name may take in a row of a list: one of large letters holds only its beginning. */
export const useNameLines = (): number => (useWindowDimensions().fontScale > 1.3 ? 2 : 1);
