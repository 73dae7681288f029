import type { AppThunk } from '@/store/types';

/** What the welcome has the app do. A step that a build lacks leads on. */
export type OnboardingSteps = { initTracking?: () => AppThunk<Promise<void>> };
