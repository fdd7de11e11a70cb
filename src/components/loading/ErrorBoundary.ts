import { Component, type ReactNode } from 'react';
import { log } from '@/core/reporting/log';
import { ErrorReporter } from '@/core/reporting/reporter';

type Props = {
  /** Names in the reports what has failed. */
  name: string;
  /** Drawn in place of what has failed; `again` gives it another try. */
  instead: (again: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps an error in one part of the page from taking the whole application away. */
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
