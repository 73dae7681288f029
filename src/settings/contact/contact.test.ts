/*
 * Checks the feedback mail and the dialling helper through the texts the reader gets to see. The
 * mail thunk runs against a real test store, while the platform calls below it are watched or made
 * to fail with spies.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { applog } from '@/foundation/log/applog';
import { showAlert } from '@/platform/alert';
import { mail } from '@/platform/mail';
import { opener } from '@/platform/opener';
import { dial, toPhoneNumber } from '../table/dial';
import { sendFeedbackMail } from './sendFeedbackMail';

// Jest hoists this above the imports, so the dialling code gets the mock as well. It answers 0 at
// once, as if the first button had been pressed.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 0) }));
// Puts the spies back, so that a compose made to fail in one test does not fail in the next.
afterEach(() => jest.restoreAllMocks());

it('writes a mail with what support needs, and with the log if the reader agrees', async () => {
  const compose = jest.spyOn(mail, 'compose');
  const { dispatch } = await openTestStore({});
  applog.warn('a line for the log');
  // The id holds "$&", which a plain string replacement would turn into the matched placeholder;
  // the body below must show it unchanged.
  await dispatch(sendFeedbackMail(true, '1.5', 'my-$&-id', ['service@example.org'], undefined));
  await dispatch(sendFeedbackMail(false, '1.5', 'id', ['service@example.org'], 'token'));
  const [[first], [second]] = compose.mock.calls as [
    [Parameters<typeof mail.compose>[0]],
    [Parameters<typeof mail.compose>[0]],
  ];
  expect(first).toMatchObject({ recipients: ['service@example.org'], subject: 'Feedback von Tidegram' });
  expect(first.body).toMatch(
    /^Ihre aktuelle Version: 1\.5<br>Ihre Gerätekennung: my-\$&-id<br>Ihr Gerät: Model T<br>Ihre Android-Version: 14<br>Firebase Token: <br><br><b>/,
  );
  expect(first.attachments.length).toBeGreaterThan(0);
  expect(second.attachments).toEqual([]);
  expect(second.body).toContain('Firebase Token: token<br>');
});

it('tells the reader when there is no mail app', async () => {
  jest.spyOn(mail, 'compose').mockRejectedValue(new Error('no app'));
  const { dispatch, getState } = await openTestStore({});
  await dispatch(sendFeedbackMail(false, '1.5', 'id', [], undefined));
  expect(getState().settingsReducer.sendMailMsg).toBe('Mail Client konnte nicht gestartet werden');
});

it.each([
  ['05555 / 0 12-34-5', '0555501234-5'],
  ['', ''],
])('dials "%s" as "%s"', (label, number) => expect(toPhoneNumber(label)).toBe(number));

it('tells the reader when the device has no telephone', async () => {
  // First a plain no, then a failing query: the two cases lead to different texts.
  jest.spyOn(opener, 'canOpen').mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('no answer'));
  await dial('0555 1');
  expect(showAlert).toHaveBeenLastCalledWith('Telefonnummer wählen nicht unterstützt.');
  await dial('0555 1');
  expect(showAlert).toHaveBeenLastCalledWith('Telefonnummer 0555 1 kann nicht gewählt werden.');
});
