/*
 * Fetches the messages document, passes it through withRightLists and stores it, with a format
 * check at the end for a freshly loaded one. The outcome and the loaded flag go out in one batch,
 * so nobody sees the flag without the messages or the error that belong to it. The flag is set
 * with or without an address, and whether or not the answer has content.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { batch } from '@/store/batch';
import { setMessagesConfig, setMessagesConfigError } from '@/store/slices/messages';
import { setMessageConfigLoaded } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { checkFormat } from './checkFormat';
import { messagesLists } from './documentLists';
import { noteAnswer } from './missingFiles';
import { selectRequestSettings } from './requestSettings';
import { withRightLists } from './rightLists';

const log = applog.extend('loadMessagesConfig');

/** Loads the messages document. The start-up waits for its end, not for its success. */
export const loadMessagesConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(setMessagesConfigError());
  const url = selectGlobalUrl(getState(), selectConfig(getState(), 'messagesConfig'));
  // Without an address an empty record replaces the messages, so none of an earlier configuration
  // stay in use.
  if (!url) {
    batch(() => {
      dispatch(setMessagesConfig({}));
      dispatch(setMessageConfigLoaded(true));
    });
    return;
  }
  const settings = selectRequestSettings(getState());
  const result = await fetchJsonFile(url, { ...settings, online: true, expects: 'object' });
  const { status, message } = result;
  noteAnswer(url, result);
  const content = result.content && withRightLists(result.content, messagesLists);
  if (!content) log.error(`An error occured during loading remote config from ${url}: ${message}`);
  batch(() => {
    // A failure stores only the error; the messages in the store stay as they were.
    if (!content) dispatch(setMessagesConfigError(message));
    else if (!deepEqual(content, getState().messages.messagesJSONConfig)) dispatch(setMessagesConfig(content));
    dispatch(setMessageConfigLoaded(true));
  });
  if (status === 'loaded') {
    const check = () =>
      import('@/config/formats/messages').then(({ validateMessagesConfig }) => validateMessagesConfig);
    // The check gets the content of the answer, not what withRightLists returned, so its warnings
    // concern the document that was sent.
    checkFormat(check, result.content, 'messages configuration');
  }
};
