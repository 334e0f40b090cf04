import { Component, type ReactNode } from 'react';
import { recordError } from './analytics';

type Props = {
  children: ReactNode;
  /** Renders something in place of the children after an error. `retry` renders the children again. */
  renderFailure: (retry: () => void, failureCount: number) => ReactNode;
};

/** An error boundary: reports an error thrown while the children render, and shows `renderFailure` instead of them. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean; failureCount: number }> {
  override state = { hasFailed: false, failureCount: 0 };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    this.setState(({ failureCount }) => ({ failureCount: failureCount + 1 }));
    void recordError(error);
  }

  override render() {
    const retry = () => this.setState({ hasFailed: false });
    return this.state.hasFailed ? this.props.renderFailure(retry, this.state.failureCount) : this.props.children;
  }
}
