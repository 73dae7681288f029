/*
 * Shows the publisher's contact text, a switch for attaching the log file and a button that sends
 * a feedback mail. The switch position and the message about sending live in the settings slice,
 * not in this component. Pressing the button dispatches `sendFeedbackMail` with these settings,
 * and a message in `sendMailMsg` opens the modal until closing it clears the message.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { MailConfig } from '@/config/formats/cells/settingsScreens';
import { getEnvVersion } from '@/foundation/buildValues';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { mail } from '@/platform/mail';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAppendLogFile, setSendMailMsg } from '@/store/slices/settingsReducer';
import { TGSwitch } from '@/ui/kit/TGSwitch';
import { screenTestID } from '@/ui/kit/testIds';
import { StyledButton } from '../StyledButton';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useSettingsHeader } from '../useSettingsHeader';
import { FeedbackModal } from './FeedbackModal';
import { sendFeedbackMail } from './sendFeedbackMail';

/** Explains how to write to the publisher, and opens the mail. */
export function ContactScreen({ navigation, route }: ScreenProps<'ContactScreen'>) {
  // The settings documents are checked by their format, not by a type.
  const config = (route.params?.config ?? {}) as Partial<MailConfig>;
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const recipients = useConfig('feedback.email');
  // The default covers only an undefined setting, so the log file is attached until the reader
  // switches it off; a stored `false` stays `false`.
  const {
    appID,
    notificationToken,
    appendLogFile = true,
    sendMailMsg,
  } = useAppSelector((state) => state.settingsReducer);
  // Any of these parts may be missing from the config, which is why the switch and the button are
  // each tested before they are drawn.
  const { frame, innerframe, info, switcharea, button } = config;
  useSettingsHeader(navigation, textOf(config, 'title'));
  // `void` drops the result of the dispatch, so the press handler doesn't wait for the mail.
  // Without configured recipients an empty list is passed on.
  const send = () =>
    void dispatch(sendFeedbackMail(appendLogFile, getEnvVersion(), appID, recipients ?? [], notificationToken));
  // The note about attachments needs three things: a switch on screen, the switch turned on and a
  // platform whose mail can't attach files. Turning the switch off therefore hides it. The switch
  // handler inverts the stored value and ignores any argument it is given.
  return (
    <ScrollView style={{ backgroundColor: look.background(frame) }} {...screenTestID('contact')}>
      <View style={look.box(frame)}>
        <View style={[styles.inner, look.box(innerframe, '#fff'), { maxWidth: innerframe?.maxWidth }]}>
          <StyledText element={info} />
          {switcharea ? (
            <View style={[styles.row, look.box(switcharea)]}>
              <StyledText element={switcharea.label} style={styles.label} />
              <TGSwitch
                label={textOf(switcharea.label)}
                look={switcharea.switch}
                value={appendLogFile}
                onChange={() => dispatch(setAppendLogFile(!appendLogFile))}
              />
            </View>
          ) : null}
          {switcharea && appendLogFile && !mail.canAttach ? (
            <Text style={[look.text(switcharea.label), styles.note]}>{locale('shell.noMailAttachments')}</Text>
          ) : null}
          {button ? <StyledButton config={button} testId="send_mail" onPress={send} /> : null}
        </View>
      </View>
      {sendMailMsg ? (
        <FeedbackModal errormsg={sendMailMsg} onClose={() => dispatch(setSendMailMsg(undefined))} />
      ) : null}
    </ScrollView>
  );
}

/**
 * The label may shrink, so a long text wraps instead of pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  inner: { width: '100%', alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  note: { opacity: 0.75 },
});
