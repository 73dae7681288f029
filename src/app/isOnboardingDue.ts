import { member } from '@/config/look/element';
import { findPages } from '@/settings/onboarding/findPages';
import type { RootState } from '@/store/types';

/** Whether the publisher's welcome has to be shown, again or for the first time. */
export function isOnboardingDue({
  messages,
  settingsReducer,
}: Pick<RootState, 'messages' | 'settingsReducer'>): boolean {
  const onboarding = messages.messagesJSONConfig?.onboarding;
  const counter = Number(member(onboarding, 'counter')) || 0;
  const isWanted = member(onboarding, 'enabled') === true && counter >= (settingsReducer.onboardingCounter ?? 0);
  return isWanted && findPages(onboarding).length > 0;
}
