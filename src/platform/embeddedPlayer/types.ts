import type { StyleProp, ViewStyle } from 'react-native';

export type PlayerSource =
  /** The service's player page. */
  | { uri: string }
  /** A small page around the service's player, which stands in its first frame. */
  | { html: string };

/**
 * Shows the player of a video or audio service. It has an origin of its own, so that it can keep its settings and play,
 * and never the app's. It goes on playing when the reader comes back to the app.
 *
 * A browser shows the frame in a given page without the page around it: that would have the app's origin, or none.
 */
export type EmbeddedPlayerProps = {
  source: PlayerSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};
