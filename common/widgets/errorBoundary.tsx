import { Component, type ComponentType, type ReactNode } from "react";

import { crashReporting } from "#/platform/crashReporting";

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Stands in for what can't be drawn. Without it that place stays empty. */
  standIn?: ComponentType<{ retry: () => void }>;
  /** For whoever waits for what was to be drawn. */
  onFailure?: () => void;
}

/** An error while drawing would end the whole app. Here it costs only what stands within, and is reported. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  private readonly retry = () => this.setState({ hasFailed: false });

  override componentDidCatch(failure: unknown) {
    crashReporting.record(failure);
    this.props.onFailure?.();
  }

  override render() {
    const { children, standIn: StandIn } = this.props;
    if (!this.state.hasFailed) return children;
    return StandIn && <StandIn retry={this.retry} />;
  }
}

/** For `renderItem`: a row that can't be drawn is lost, and not its list. */
export const withErrorBoundary =
  <Row,>(draw: (row: Row) => ReactNode) =>
  (row: Row) => (
    <ErrorBoundary>
      <Drawn draw={draw} row={row} />
    </ErrorBoundary>
  );

/** Draws within the boundary: the list itself would call `draw` outside of it. */
const Drawn = <Row,>({ draw, row }: { draw: (row: Row) => ReactNode; row: Row }) => draw(row);
