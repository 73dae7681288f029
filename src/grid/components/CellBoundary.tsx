/*
 * Catches what its children throw while rendering and shows a `GridError` with the name and
 * message in their place, until `config` changes.
 */
import { Component, type ReactNode } from 'react';
import { applog } from '@/foundation/log/applog';
import { GridError } from './GridError';

const log = applog.extend('grid');

type Props = { name: string; config: unknown; children: ReactNode };
type State = { problem?: string; config?: unknown };

/** Confines a failing cell to its frame. Another configuration gives it another chance. */
export class CellBoundary extends Component<Props, State> {
  state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { problem: error instanceof Error ? error.message : String(error) };
  }

  /**
   * React calls this after an error too. `config` is then the same object, so null leaves the
   * problem standing; a new object clears it and the children are tried again.
   */
  static getDerivedStateFromProps({ config }: Props, state: State): State | null {
    return config === state.config ? null : { config, problem: undefined };
  }

  componentDidCatch(error: unknown): void {
    log.error(`${this.props.name} failed: `, error);
  }

  render(): ReactNode {
    const { problem } = this.state;
    return problem === undefined ? this.props.children : <GridError message={`${this.props.name}: ${problem}`} />;
  }
}
