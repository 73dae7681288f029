import type { FileCheck } from '@/download/covers/useEditionFileCheck';

type OnDevice = {
  /** Completely; undefined until it was looked up. */
  isStored: boolean | undefined;
  fileCheck: FileCheck;
  /** Neither true nor false while it isn't known. */
  isReachable: boolean | null | undefined;
};

export type PressMoment = OnDevice & {
  isFocused: boolean;
  /** The press was on the preview banner. */
  isForced: boolean;
  /** Undefined while it isn't known. */
  access: boolean | undefined;
  isPreviewMode: boolean;
  isLoginRunning: boolean;
  hasDefinition: boolean;
  /** With one, only the banner opens a preview. */
  hasPreviewBanner: boolean;
  isWifi: boolean | undefined;
  mobileDownloadEdition: boolean | undefined;
  allowDownload: boolean | undefined;
};

/** What the app must learn before an edition can be opened. The press is repeated then. */
export type PressCause = 'permission' | 'access' | 'network' | 'device';

export type PressStep = 'ignore' | 'wait for login' | 'offline' | 'deny' | 'open' | PressCause;

const hasLocalData = ({ isStored, fileCheck }: OnDevice) => isStored === true || fileCheck !== 'preview';

/** Whether the network, or the device without it, can give the edition. */
function checkSource(moment: OnDevice): 'there' | 'offline' | 'network' | 'device' {
  if (moment.isStored === true || moment.isReachable === true) return 'there';
  if (moment.isReachable !== false) return 'network';
  if (hasLocalData(moment)) return 'there';
  return moment.isStored === undefined ? 'device' : 'offline';
}

/** With access, or as a preview. */
export const mayOpen = ({
  access,
  isPreviewMode,
  hasPreviewBanner,
  isForced,
}: Pick<PressMoment, 'access' | 'isPreviewMode' | 'hasPreviewBanner' | 'isForced'>): boolean =>
  access === true || (isPreviewMode && (!hasPreviewBanner || isForced));

const needsPermission = (moment: PressMoment) =>
  moment.isWifi === false &&
  moment.isReachable === true &&
  moment.mobileDownloadEdition === false &&
  moment.allowDownload === false &&
  moment.isStored !== true;

/** What a press on an edition leads to; the order of the tests matters. */
export function choosePressStep(moment: PressMoment): PressStep {
  if (!moment.isFocused && !moment.isForced) return 'ignore';
  if (moment.access === false && moment.isLoginRunning) return 'wait for login';
  const source = checkSource(moment);
  if (source !== 'there') return source;
  if (!moment.hasDefinition) return 'ignore';
  if (!mayOpen(moment)) return moment.access === undefined ? 'access' : 'deny';
  return needsPermission(moment) ? 'permission' : 'open';
}

/** Tested again when the answer to a question comes: the network may have gone meanwhile. */
export function chooseOpenStep(moment: OnDevice): 'open' | 'offline' | 'network' | 'device' {
  const source = checkSource(moment);
  return source === 'there' ? 'open' : source;
}
