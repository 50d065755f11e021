/*
 * Wraps one layer's content, marks the layer as seen once mounted, and on a render error draws
 * nothing, logs the message and takes the layer out of the store.
 */
import { Component, type ReactNode } from "react";
import { unionLogger } from "@/services/logging/unionLogger";
import { closeLayer, markLayerSeen, removeLayer } from "./layersStore";

type Props = { id: number; children: ReactNode };

/** A layer that fails to draw goes away alone, not with the app. */
export class LayerBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidMount() {
    markLayerSeen(this.props.id);
  }

  override componentDidCatch(error: Error) {
    unionLogger.error("[layers] a layer failed to draw", { error: error.message });
    // Closing with a reason comes first, while the layer has not been removed yet. Removal follows
    // at once, without waiting for the result.
    void closeLayer(this.props.id, { reason: "error" });
    removeLayer(this.props.id);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
