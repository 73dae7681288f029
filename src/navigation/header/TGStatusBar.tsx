import { StatusBar } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';

/** The status bar's text colour as the configuration wants it; any other value leaves it alone. */
export function TGStatusBar() {
  const type = useConfig('titlebar.statusbar.type');
  const scheme = useAppColorScheme();
  if (type === 'auto') return <StatusBar barStyle={scheme === 'dark' ? 'light-content' : 'dark-content'} />;
  return type === 'light-content' || type === 'dark-content' ? <StatusBar barStyle={type} /> : null;
}
