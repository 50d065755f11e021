/*
 * Catches errors thrown while its children render and shows a fallback in their place. The error
 * in the state decides which of the two is drawn, and the fallback receives a function that clears
 * it.
 */
import { Component, type ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Fallback = (failure: { error: Error; resetError: () => void }) => ReactNode;
type Props = { children: ReactNode; fallback: Fallback };

export class ErrorBoundary extends Component<Props, { error?: Error }> {
  override state: { error?: Error } = {};

  /**
   * Wraps thrown values that aren't errors. This also keeps the state truthy, which render relies
   * on: a thrown null becomes Error("null").
   */
  static getDerivedStateFromError = (error: unknown) => ({
    error: error instanceof Error ? error : new Error(String(error)),
  });

  /**
   * An arrow function keeps its `this` when a fallback passes it on as a press handler.
   */
  private readonly resetError = () => this.setState({ error: undefined });

  override render() {
    const { error } = this.state;
    return error ? this.props.fallback({ error, resetError: this.resetError }) : this.props.children;
  }
}

/** Wraps one message, comment or post, so that the others stay visible. */
export const ItemBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    fallback={({ resetError }) => (
      <VStack.Pressable role="button" onPress={resetError} ph={16} pv={12}>
        <Typo size="sm" fontColor="mutedForeground">
          이 내용을 보여드리지 못했어요. 눌러서 다시 열어보세요.
        </Typo>
      </VStack.Pressable>
    )}
  >
    {children}
  </ErrorBoundary>
);
