import { type ActivityIndicatorProps, ActivityIndicator as Indicator } from 'react-native';
import { locale } from '@/foundation/texts/locale';

/** Says by itself that something is on its way. */
export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <Indicator accessibilityLabel={locale('shell.player.loading')} {...props} />
);
