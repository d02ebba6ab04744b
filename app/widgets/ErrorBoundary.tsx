import { Component, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Stands in the place of what cannot be drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
}

/** Keeps an error in what it holds from everything around it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  tryAgain = () => this.setState({ hasFailed: false });
  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}
