import { Component, type ReactNode } from 'react';

import { hidePageSplash, replaceOldPage } from '@/platform/page';

import { loadAnew } from './start/loadAnew';

/** A screen's code failed to load: its data is not the cause. */
export class MissingCode extends Error {}

type State = { error?: unknown; hasFailed: boolean };

type Props = {
  /** Rendered in place of what failed; `retry` renders that again. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Catches render errors, so that they affect only this part of the app. */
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
