/*
 * Catches errors thrown while its children render, reports them, and shows the fallback, or
 * nothing, in their place.
 */
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Level } from '@/core/analytics/tables';

type ErrorHandlerProps = {
  children: ReactNode;
  onError?: (error: unknown, componentStack: string) => void;
  FallbackComponent?: ComponentType;
};

const reportError = (error: unknown, stackTrace: string) =>
  Analytics.monitoring(Level.Critical, { error: errorToText(error), stackTrace });

/** Keeps a part of the screen that fails to draw from taking the rest with it. */
export class ErrorHandler extends Component<ErrorHandlerProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  /**
   * Runs during rendering, so it just gives the new state; reporting waits for componentDidCatch.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    // A given onError replaces the report to Analytics rather than adding to it.
    const { onError = reportError } = this.props;
    onError(error, componentStack ?? '');
  }

  /**
   * Children are compared by identity. If the new ones fail as well, the next update brings the
   * same children, so it does not loop.
   */
  componentDidUpdate({ children }: ErrorHandlerProps) {
    // New content gets a try of its own.
    if (this.state.hasFailed && children !== this.props.children)
      this.setState({ hasFailed: false });
  }

  render() {
    const { children, FallbackComponent } = this.props;
    if (!this.state.hasFailed) return children;
    return FallbackComponent ? <FallbackComponent /> : null;
  }
}
