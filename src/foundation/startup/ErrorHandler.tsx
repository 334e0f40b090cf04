import { Component, type ReactNode } from 'react';
import { recordError } from '../util/analytics';
import { FallBackComponent } from './FallBackComponent';

type Props = { children: ReactNode };

/** Turns a failure while drawing into a report and a way to start over. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    void recordError(error);
  }

  override render() {
    return this.state.hasFailed ? <FallBackComponent /> : this.props.children;
  }
}
