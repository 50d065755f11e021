import { Component, type ReactNode } from "react";

type Fallback = (failure: { error: Error; resetError: () => void }) => ReactNode;
type Props = { children: ReactNode; fallback: Fallback };

/** Shows `fallback` in place of content that failed to draw, and draws it anew when reset. */
export class ErrorBoundary extends Component<Props, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError = (error: unknown) => ({
    error: error instanceof Error ? error : new Error(String(error)),
  });

  private readonly resetError = () => this.setState({ error: undefined });

  override render() {
    const { error } = this.state;
    return error ? this.props.fallback({ error, resetError: this.resetError }) : this.props.children;
  }
}
