import type { StyleProp, ViewStyle } from 'react-native';

export type ConsentPageEvent =
  /** Answers of an earlier time are there; the page asks for nothing. */
  'tcloaded' | 'cmpuishown' | 'useractioncomplete';

/**
 * The page of a consent platform for the Transparency and Consent Framework, version 2. It asks by itself when it has no
 * answers yet, and keeps them under its domain. A browser gives it no place to keep them: it asks anew each time.
 */
export type ConsentPageProps = {
  /** The platform's script. */
  script: string;
  /** Under which the page runs and the platform knows the publisher. */
  domain: string;
  /** Asks again where there are answers. */
  isForced: boolean;
  onEvent: (event: ConsentPageEvent) => void;
  /** The platform's script couldn't be loaded or doesn't work. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
