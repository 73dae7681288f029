import type { View } from 'react-native';

/**
 * Keeps a picture of a view on screen as a PNG file of the documents folder. Answers false where that can't be done:
 * a browser hands out no picture of a page from outside.
 */
export type KeepViewPicture = (view: View, address: string) => Promise<boolean>;
