import { Component, type ReactNode } from 'react';
import { hideLaunchImage } from '../platform/launchImage';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shown in place of what cannot be drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
}

/** Catches the errors of its children, so that everything around them goes on working. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch = hideLaunchImage; // usually the first screen hides it, which has failed here
  tryAgain = () => this.setState({ hasFailed: false });
  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}
