import { Component, type ReactNode } from 'react';

import { hidePageSplash } from '@/platform/page';

type Props = {
  /** Drawn in place of what failed; `retry` draws that again. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps a failure while drawing inside this part of the app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch = hidePageSplash;

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
