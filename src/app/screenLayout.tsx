import { type ReactElement, Suspense } from 'react';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ErrorBoundary } from './errors/ErrorBoundary';

/** Around every screen: a broken one leaves the others alone, and one whose code is still loading says so. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary>
    <Suspense fallback={<ViewWait />}>{children}</Suspense>
  </ErrorBoundary>
);
