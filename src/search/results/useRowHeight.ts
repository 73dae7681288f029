import { useWindowDimensions } from 'react-native';

/** Texts with marked words follow the size of the system's letters, and their row grows along. */
export const useRowHeight = (height: number) => height * Math.max(useWindowDimensions().fontScale, 1);
