import { consentDialog } from './consentDialog';
import { startupInfo, welcome } from './welcome';

/** Everything that may come up around the start. */
export const messages = {
  version: 0,
  emergencyUrl: '',
  message: { item: [] },
  startupInfo,
  startupRequest: consentDialog,
  onboarding: welcome,
};
