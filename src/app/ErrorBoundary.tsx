import { Component, type ReactNode } from 'react';

import { hidePageSplash, replaceOldPage } from '@/platform/page';

import { loadAnew } from './start/loadAnew';

/** The code of a screen could not be fetched: its data are not to blame. */
export class MissingCode extends Error {}

type State = { error?: unknown; hasFailed: boolean };

type Props = {
  /** Drawn in place of what failed; `retry` draws that again. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps a failure while drawing inside this part of the app. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false };

  static getDerivedStateFromError = (error: unknown) => ({ error, hasFailed: true });

  componentDidCatch = hidePageSplash;

  retry = () => {
    if (this.state.error instanceof MissingCode) void replaceOldPage();
    else loadAnew();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
