import type { OnboardingPage } from '@/config/formats/messages/onboarding';
import { member } from '@/config/look/element';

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
export function findPages(onboarding: unknown): OnboardingPage[] {
  const pages = member(onboarding, 'pages');
  if (!Array.isArray(pages)) return [];
  const last = pages.findLastIndex(hasButton);
  return pages.filter(
    (page, index) => hasButton(page) || (member(onboarding, 'scrollEnabled') === true && index < last),
  );
}
