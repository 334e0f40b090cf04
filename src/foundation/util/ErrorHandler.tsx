import { Component, type ReactNode } from 'react';
import { recordError } from './analytics';

type Props = {
  children: ReactNode;
  /** Takes the place of what failed, and may have it drawn anew. */
  renderFailure: (startOver: () => void, times: number) => ReactNode;
};

/** Turns a failure while drawing into a report and a way to go on. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean; times: number }> {
  override state = { hasFailed: false, times: 0 };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    this.setState(({ times }) => ({ times: times + 1 }));
    void recordError(error);
  }

  override render() {
    const startOver = () => this.setState({ hasFailed: false });
    return this.state.hasFailed ? this.props.renderFailure(startOver, this.state.times) : this.props.children;
  }
}
