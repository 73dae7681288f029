/*
 * Acts on the step that chooseContentStep picks for an edition's page files: deny, ask, restore,
 * load or finish. When mobile data needs the reader's consent, checkAsync opens the dialog and
 * ends; takePermission picks the pass up again once the dialog is closed, and either runs
 * checkAsync anew or records the refusal.
 */
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { isMobileDataRefused, refuseMobileData } from '@/store/slices/loadEditionRequest';
import { setShowAllowDownload } from '@/store/slices/session';
import { completeContent, dropContent, loadContent } from './contentTasks';
import { chooseContentStep } from './decisions';
import { type LoadingPass, loadStateOf, permissionsOf, showProgress } from './loadingPass';
import { restoreEdition } from './pageListTasks';

const log = applog.extend('useLoadEdition');

/** The reader wants no mobile data used for it. */
function leaveContent(pass: LoadingPass, edition: IssuedEdition): void {
  dropContent(pass, edition);
  showProgress(pass, edition, 0);
  pass.setRunning(false);
}

/** Sees to the page files of an edition whose page list is in place. */
export async function checkAsync(pass: LoadingPass): Promise<void> {
  const { store, moment, setRunning } = pass;
  const { edition, network } = moment;
  if (!edition) return;
  const issue = `${edition.name}/${edition.publicationDay}`;
  const state = loadStateOf(pass, edition);
  const isRefused = isMobileDataRefused(store.getState().loadEditionRequest, edition);
  // The steps 'stopped' and 'wait' fall through to the empty default: nothing is changed, and a
  // later check has to decide again.
  switch (chooseContentStep({ ...moment, ...permissionsOf(pass), state, isRefused })) {
    case 'deny':
      log.info(`no access: ${issue}.`);
      setRunning(false);
      return dropContent(pass, edition);
    case 'refused':
      return leaveContent(pass, edition);
    case 'is being loaded':
      return log.info('Content loading already is runing!');
    case 'is loaded':
      return completeContent(pass);
    case 'ask':
      log.info(`showAllowDownload: ${JSON.stringify(network)}`);
      // Marked before the dialog is shown, so that code reacting to the dispatch already finds the
      // pass waiting.
      pass.waitingForPermission = true;
      store.dispatch(setShowAllowDownload(true));
      return;
    case 'restore':
      log.info(`edition is in filesystem: ${issue}, ${edition.uuid}`);
      return restoreEdition(pass);
    case 'load':
      return loadContent(pass);
    default:
  }
}

/** The dialog about mobile data is closed. */
export async function takePermission(pass: LoadingPass): Promise<void> {
  const { edition, network } = pass.moment;
  const { mobileDownloadEdition, allowDownload } = permissionsOf(pass);
  // Cleared ahead of the edition check, so the pass does not stay waiting when there is no
  // edition.
  pass.waitingForPermission = false;
  if (!edition) return;
  // The phone may have found a Wi-Fi while the question stood there.
  if (network?.wifiConnect || mobileDownloadEdition || allowDownload) return checkAsync(pass);
  // With the refusal in the store, the next check gets 'refused' instead of 'ask', and the reader
  // is not asked again for this edition.
  pass.store.dispatch(refuseMobileData(edition));
  leaveContent(pass, edition);
}
