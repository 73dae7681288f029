import { Component, type ReactNode } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { endSplashScreen } from '../splashScreen';
import { ErrorNotice } from './ErrorNotice';
import { reportError } from './reportError';

type Props = { children: ReactNode };
type BoundaryProps = Props & { report: (error: unknown) => void; isConfigLoading: boolean };

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    endSplashScreen();
    this.props.report(error);
  }

  override componentDidUpdate({ isConfigLoading }: BoundaryProps) {
    // The publisher may have mended what was wrong.
    const hasNews = isConfigLoading && !this.props.isConfigLoading;
    if (hasNews && this.state.hasFailed) this.setState({ hasFailed: false });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorNotice onContinue={() => this.setState({ hasFailed: false })} />;
  }
}

/** Keeps an error in what it surrounds from taking the rest of the app with it. Each load of the configuration is another chance. */
export function ErrorBoundary({ children }: Props) {
  const dispatch = useAppDispatch();
  const isConfigLoading = useAppSelector(({ config }) => config.isLoading === true);
  return (
    <Boundary isConfigLoading={isConfigLoading} report={(error) => void dispatch(reportError(error))}>
      {children}
    </Boundary>
  );
}
