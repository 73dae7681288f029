import { Component, type ReactNode } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { ErrorNotice } from './ErrorNotice';
import { reportError } from './reportError';

type Props = { children: ReactNode };
type BoundaryProps = Props & { report: (error: unknown) => void };

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.report(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorNotice onContinue={() => this.setState({ hasFailed: false })} />;
  }
}

/** Keeps an error in what it surrounds from taking the rest of the app with it. */
export function ErrorBoundary({ children }: Props) {
  const dispatch = useAppDispatch();
  return <Boundary report={(error) => void dispatch(reportError(error))}>{children}</Boundary>;
}
