import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { errorToText } from '@/core/helpers/failure';

type ErrorHandlerProps = {
  children: ReactNode;
  /** What is shown: a new one gets a try of its own. Without it, each new drawing does. */
  subject?: unknown;
  onError?: (error: unknown, componentStack: string) => void;
  /** Takes the place of what could not be drawn. Its press draws that anew. */
  FallbackComponent?: ComponentType<{ onPress: () => void }>;
};

const reportError = (error: unknown, stackTrace: string) =>
  Analytics.monitoring(Level.Critical, { error: errorToText(error), stackTrace });

const subjectOf = ({ children, subject = children }: ErrorHandlerProps) => subject;

/** Keeps a part of the app that fails to draw from taking the rest with it. */
export class ErrorHandler extends Component<ErrorHandlerProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { onError = reportError } = this.props;
    onError(error, componentStack ?? '');
  }

  componentDidUpdate(previous: ErrorHandlerProps) {
    if (this.state.hasFailed && subjectOf(previous) !== subjectOf(this.props)) this.drawAnew();
  }

  drawAnew = () => this.setState({ hasFailed: false });

  render() {
    const { children, FallbackComponent } = this.props;
    if (!this.state.hasFailed) return children;
    return FallbackComponent ? <FallbackComponent onPress={this.drawAnew} /> : null;
  }
}
