import { Component, type ReactNode } from 'react';
import { log } from '@/core/reporting/log';
import { ErrorReporter } from '@/core/reporting/reporter';

type Props = {
  /** The name of the screen or sheet in error reports. */
  name: string;
  /** Shown in place of the failed children; `again` renders them again. */
  instead: (again: () => void) => ReactNode;
  children: ReactNode;
};

/** Catches render errors of its children, which would otherwise unmount the whole application. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    const { name } = this.props;
    log(`${name} failed`, error);
    ErrorReporter.sendError(error, { tagInfo: 'Screen', context: { name: 'screen', value: { name } } });
  }

  render() {
    const { instead, children } = this.props;
    return this.state.failed ? instead(() => this.setState({ failed: false })) : children;
  }
}
