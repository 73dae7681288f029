/*
 * Builds a feedback mail with facts about the device and hands it to the mail app. Placeholders in
 * a localized text are filled first, then log files are gathered if wanted, then the mail is
 * composed. The thunk doesn't reject when a step fails: it puts a message into the settings state
 * instead.
 */
import { applog } from '@/foundation/log/applog';
import { flushFileTransport, listLogfiles } from '@/foundation/log/logFiles';
import { locale } from '@/foundation/texts/locale';
import { deviceFacts } from '@/platform/device';
import { mail } from '@/platform/mail';
import { setSendMailMsg } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';

const log = applog.extend('sendFeedbackMail');

/** What support needs to know. Each fact stands where the text first names it. */
function describeDevice(appVersion: string, appId: string, pushToken: string): string {
  const facts = {
    '%VERSION%': appVersion,
    '%APPID%': appId,
    '%OSVERSION%': deviceFacts.systemVersion,
    '%FIREBASETOKEN%': pushToken,
    '%MODEL%': deviceFacts.model,
  };
  let text = locale(deviceFacts.apiLevel > 0 ? 'feedback.mailBaseTextAndroid' : 'feedback.mailBaseTextWeb');
  // A string pattern replaces the first match only. The value comes from a function so that "$"
  // sequences in it are taken literally.
  for (const [name, value] of Object.entries(facts)) text = text.replace(name, () => value);
  return text.replaceAll('%CR%', '<br>');
}

/** Opens a prepared mail to the publisher. A failure becomes a text for the reader in the settings. */
export const sendFeedbackMail =
  (
    hasLog: boolean | undefined,
    appVersion: string,
    appId: string,
    recipients: string[],
    pushToken: string | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const subject = locale('feedback.email_subject');
      const body = `${describeDevice(appVersion, appId, pushToken ?? '')}<br>${locale('feedback.email_body')}`;
      // Lines still waiting in the transport must reach the files before these are listed, or the
      // newest entries would be missing from the attachments.
      if (hasLog === true) await flushFileTransport();
      const attachments = hasLog === true ? await listLogfiles() : [];
      log.info(`mail to ${recipients.join(', ')}`);
      await mail.compose({ recipients, subject, body, attachments });
    } catch (error) {
      log.error(`msg: ${error}`);
      dispatch(setSendMailMsg(locale('feedback.mailerror')));
    }
  };
