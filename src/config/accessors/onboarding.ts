import type { OnboardingPage } from '@/config/formats/messages/onboarding';
import { member } from '@/config/look/element';
import type { RootState } from '@/store/types';

/** A button without a frame isn't shown. */
const hasButton = (page: OnboardingPage): boolean => {
  const choices = member(page, 'selectButtons');
  const buttons = [
    ...(Array.isArray(choices) ? choices : []),
    member(page, 'functionButton'),
    member(page, 'nextButton'),
  ];
  return buttons.some((button) => member(button, 'frame'));
};

/** The pages of the welcome that lead on, be it by a swipe. No other may hold up a reader. */
export function findOnboardingPages(onboarding: unknown): OnboardingPage[] {
  const pages = member(onboarding, 'pages');
  if (!Array.isArray(pages)) return [];
  const last = pages.findLastIndex(hasButton);
  return pages.filter(
    (page, index) => hasButton(page) || (member(onboarding, 'scrollEnabled') === true && index < last),
  );
}

/** Whether the publisher's welcome has to be shown, again or for the first time. */
export function isOnboardingDue({
  messages,
  settingsReducer,
}: Pick<RootState, 'messages' | 'settingsReducer'>): boolean {
  const onboarding = messages.messagesJSONConfig?.onboarding;
  const counter = Number(member(onboarding, 'counter')) || 0;
  const isWanted = member(onboarding, 'enabled') === true && counter >= (settingsReducer.onboardingCounter ?? 0);
  return isWanted && findOnboardingPages(onboarding).length > 0;
}
