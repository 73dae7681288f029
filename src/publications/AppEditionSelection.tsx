/*
 * Connects the list of editions with the store. The configuration supplies the editions and the
 * settings the marked one. A choice travels back through `choose`, which ends the dialog and then
 * makes the edition the main one.
 */
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { chooseMainEdition } from '@/store/chooseMainEdition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowEditionSelection } from '@/store/slices/session';
import { Dialog } from '@/ui/kit/Dialog';
import { EditionSelectionList } from './EditionSelectionList';

const log = applog.extend('AppEditionSelection');

/** Lets the reader choose the edition that the home screens show. Mounted while the session asks for it. */
export function AppEditionSelection() {
  const dispatch = useAppDispatch();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  // May be undefined, in which case the list marks no row.
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);

  // Serves both ways out: dismissing the dialog leaves the main edition alone, while `choose`
  // calls this first.
  const close = () => dispatch(setShowEditionSelection(false));
  const choose = (edition: EditionDefinition) => {
    log.info(`defaultEditionChanged: ${edition.name}`);
    close();
    dispatch(chooseMainEdition(edition));
  };
  return (
    <Dialog name={locale('editionlist.title')} onDismiss={close}>
      <EditionSelectionList configEditionList={editions} edition={mainEdition} onClose={choose} />
    </Dialog>
  );
}
