import { Component, type ReactNode } from 'react';

interface LifeBoundaryProps {
  children: ReactNode;
  onFail: () => void;
}

/** A scene that fails to move is still a picture, and the page around it goes on. */
export class LifeBoundary extends Component<LifeBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onFail();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
