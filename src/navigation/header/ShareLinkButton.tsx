/*
 * Draws a header button that hands a link to the platform's share function. The press starts the
 * sharing without waiting for it, so the async function has to deal with failures itself. The tint
 * comes from the same hook that the other header buttons use.
 */
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { share } from '@/platform/share';
import { buildIconData, type Icons } from '@/ui/kit/icons';
import { FontAwesomeHeaderButton } from './FontAwesomeHeaderButton';
import { useHeaderColors } from './useHeaderColors';

const log = applog.extend('share');

async function shareLink(url: string, title: string | undefined): Promise<void> {
  try {
    // Only the result 'copied' is confirmed with an alert; any other result ends silently.
    if ((await share({ title, url })) === 'copied') await showAlert(locale('shell.linkCopied'));
  } catch (error) {
    log.warn('link not shared: ', error);
  }
}

/** Passes the address of the open page on. */
export function ShareLinkButton({ url, title }: { url: string; title?: string }) {
  const { foreground } = useHeaderColors();
  const icons = useConfig<Icons>('icons');
  return (
    <FontAwesomeHeaderButton
      icon={buildIconData(icons, 'share')}
      title={locale('shell.share')}
      testId="share"
      size={20}
      color={foreground}
      style={{ marginRight: 16 }}
      onPress={() => void shareLink(url, title)}
    />
  );
}
