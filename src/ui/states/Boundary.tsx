/*
 * Catches render errors of its children, reports them and shows a fallback until a retry clears
 * the failed state.
 */
import { Component, type ComponentType, type ReactNode } from 'react';
import { crashReporter } from '@/platform/crash-reporter';

interface BoundaryProps {
  children: ReactNode;
  // Takes the children's place. Without it they just go.
  fallback?: (retry: () => void) => ReactNode;
  onFail?: () => void;
}

/** What throws inside takes down only itself. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    // Set before the next render, so the fallback replaces the broken children at once.
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashReporter.captureException(error, { tags: { surface: 'boundary' }, extra: {} });
    this.props.onFail?.();
  }

  /**
   * Mounts the children afresh; if they throw again, the boundary fails again.
   */
  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}

/**
 * Call it once per component, outside render, because each call makes a new type and would remount
 * the part.
 */
export function withBoundary<Props extends object>(Part: ComponentType<Props>): ComponentType<Props> {
  return (props) => (
    <Boundary>
      <Part {...props} />
    </Boundary>
  );
}
