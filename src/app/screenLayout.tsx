import type { ReactElement } from 'react';
import { ErrorBoundary } from './errors/ErrorBoundary';

/** Around every screen: a broken one leaves the others alone. */
export const screenLayout = ({ children }: { children: ReactElement }) => <ErrorBoundary>{children}</ErrorBoundary>;
