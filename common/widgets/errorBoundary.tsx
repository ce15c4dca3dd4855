import { Component, type ComponentType, type ReactNode } from "react";

import { crashReporting } from "#/platform/crashReporting";

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Rendered in place of what has failed; nothing by default. */
  standIn?: ComponentType<{ retry: () => void }>;
  /** For whoever waits for the content that has failed. */
  onFailure?: () => void;
}

/** An error during rendering would take down the whole app. Here it costs only the children, and is reported. */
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

/** For `renderItem`: a row that fails must not take its list with it. */
export const withErrorBoundary =
  <Row,>(draw: (row: Row) => ReactNode) =>
  (row: Row) => (
    <ErrorBoundary>
      <Drawn draw={draw} row={row} />
    </ErrorBoundary>
  );

/** Calls `draw` inside the boundary: the list itself would call it outside. */
const Drawn = <Row,>({ draw, row }: { draw: (row: Row) => ReactNode; row: Row }) => draw(row);
