/*
 * Decides whether an announced issue may be fetched, and if so from which address and with which
 * settings. The edition comes from the state and the day from the push message; without an
 * edition, or without access to it for that day, the log gets the reason and the caller gets
 * undefined. Nothing is downloaded or changed here.
 */
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { buildNewsstandUrl } from '@/backends/newsstand/buildNewsstandUrl';
import type { NewsstandArchive } from '@/backends/newsstand/readNewsstandArchive';
import { selectConfig } from '@/config/accessors/configValue';
import type { Logger } from '@/foundation/log/applog';
import { getNewsstandConfig, type NewsstandConfig } from '../local/getNewsstandConfig';
import { selectPushServices } from '../selectPushServices';
import { type NewsstandState, selectNewsstandEdition } from './newsstandState';
import type { NewsstandPushData } from './readNewsstandPush';

export type NewsstandZipOptions = NewsstandArchive & {
  notificationConfig: NewsstandConfig | null;
  currentAppID: string;
};

export type NewsstandZipPlan = { url: string; options: NewsstandZipOptions };

/** Where the announced issue is and how it is taken up; nothing when it isn't to be fetched, which the log explains. */
export function planNewsstandZip(
  state: NewsstandState,
  push: NewsstandPushData,
  log: Logger,
): NewsstandZipPlan | undefined {
  const zipEdition = selectNewsstandEdition(state);
  if (!zipEdition) {
    log.info('no newsstand edition defined, download aborted!');
    return undefined;
  }
  // The message's epaperDate plays no part in this plan.
  const { pubday, tenant, paper } = push;
  const { name } = zipEdition;
  const { freeeditions } = state.paperConfig;
  // Access is checked for the announced day, before any address is built. The purchase list and
  // the free editions may be undefined here.
  if (!checkAccessForEdition(state.loginReducer.purchaselist, zipEdition, pubday, freeeditions)) {
    log.info(`Access not allowed: ${name}, ${pubday}`);
    return undefined;
  }
  // Only a stored true counts, so a missing setting asks for 'jpg'. The same value goes into the
  // address and the options, which keeps the two in agreement.
  const usePdf = state.session.usePdf === true;
  return {
    url: buildNewsstandUrl(state, { edition: name, tenant, paper, pubday, type: usePdf ? 'pdf' : 'jpg' }) ?? '',
    options: {
      zipEdition,
      usePdf,
      servername: selectConfig(state, 'globalPurchase.servername'),
      globalurl: selectConfig(state, 'servername'),
      confPageImage: selectConfig(state, 'pdfView.pageimage'),
      notificationConfig: getNewsstandConfig(selectPushServices(state)),
      currentAppID: state.settingsReducer.appID ?? '',
    },
  };
}
