import { Component, type ReactNode } from 'react';
import { hideLaunchImage } from '../platform/launchImage';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Stands in the place of what cannot be drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
}

/** Keeps an error in what it holds from everything around it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch = hideLaunchImage; // which a first screen takes away when it is drawn
  tryAgain = () => this.setState({ hasFailed: false });
  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}
