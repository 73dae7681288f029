/*
 * Puts NotAvailableScreen in the place of the grid screen, under the same export name and with
 * typed props.
 */
import type { AppNavigation } from '@/navigation/routes';
import type { ScreenComponent } from './lazyScreen';
import { NotAvailableScreen } from './screens/NotAvailableScreen';

type Props = { navigation: AppNavigation; route: { key: string; name: string; params: { url?: string } } };

export const GridScreen: ScreenComponent<Props> = NotAvailableScreen;
