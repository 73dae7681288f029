import { showAlert } from '@/platform/alert';
import { locale } from './texts/locale';

/** Says that a function needs the network. */
export const offlineAlert = () => showAlert(locale('global.no_network_connection'), locale('global.offline'));
