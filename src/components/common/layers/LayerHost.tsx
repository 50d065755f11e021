import {
  Component,
  type ReactNode,
  useInsertionEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import { type GestureResponderEvent, Platform, StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { navigationRef } from "@/services/navigation/navigationRef";
import { unionLogger } from "@/services/unionLogger";
import { frameView } from "./anchor/useAnchoredPanel";
import { useLayerFocus } from "./focus";
import { getInertProps, LayerContext } from "./LayerContext";
import {
  closeLayer,
  getTopLayer,
  getVisibleLayers,
  LAYER_BAND,
  markLayerSeen,
  pressBackOnLayers,
  removeLayer,
  setHasHost,
  useLayersStore,
} from "./layersStore";
import { useLayerBack } from "./useLayerBack";
import { WindowFrame } from "./WindowFrame";

const DOUBLE_TAP_MS = 300;
/** Time for a slow phone to render what a tap has opened. */
const RENDERING_MS = 1000;
const RADIUS = 32;

let lastTap = { x: 0, y: 0, at: 0 };

/** Observes each touch without handling it. */
function rememberTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): false {
  lastTap = { x: pageX, y: pageY, at: Date.now() };
  return false;
}

const useScreenKey = () =>
  useSyncExternalStore(
    (onChange) => navigationRef.addListener("state", onChange),
    () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined),
  );

/**
 * After a layer or screen has changed, the second tap of a double tap would hit new content. This view catches
 * it for a moment.
 */
function SecondTapShield({ topId }: { topId: number }) {
  const [tap, setTap] = useState<typeof lastTap>();
  const screenKey = useScreenKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs on each change of the top layer or screen
  useLayoutEffect(() => {
    if (Date.now() - lastTap.at > RENDERING_MS) return setTap(undefined);
    setTap(lastTap);
    const timer = setTimeout(() => setTap(undefined), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [topId, screenKey]);

  if (!tap) return null;
  const box = { left: tap.x - RADIUS, top: tap.y - RADIUS, width: 2 * RADIUS, height: 2 * RADIUS };
  return <View collapsable={false} style={[{ position: "absolute" }, box]} />;
}

type Props = { id: number; children: ReactNode };

/** Removes a layer that fails to render. */
class LayerBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidMount() {
    markLayerSeen(this.props.id);
  }

  override componentDidCatch(error: Error) {
    unionLogger.error("[layers] a layer failed to render", { error: error.message });
    void closeLayer(this.props.id, { reason: "error" });
    removeLayer(this.props.id);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  // On the web, "box-none" works in style sheets only.
  layer: { pointerEvents: "box-none" },
  leaving: { pointerEvents: "none" },
});

const getWebProps = (id: number): object =>
  Platform.OS === "web" ? { dataSet: { layer: id }, tabIndex: -1 } : {};

/**
 * Renders the screens and all open layers. `collapsable={false}` keeps Android from flattening views across
 * layers.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useLayersStore((state) => state.layers);
  const top = getTopLayer(layers);
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  useLayerFocus(top?.id ?? 0);
  useLayerBack(top?.id ?? 0);
  // Insertion effects run before the effects of screens, which can open layers.
  useInsertionEffect(() => setHasHost(true), []);
  useLayoutEffect(() => () => setHasHost(false), []);

  return (
    <WindowFrame value={frame}>
      <View
        ref={frameView}
        style={layout.absoluteFill}
        collapsable={false}
        onStartShouldSetResponderCapture={rememberTap}
        onLayout={({ nativeEvent: { layout } }) => setFrame({ width: layout.width, height: layout.height })}
      >
        <View
          style={layout.absoluteFill}
          collapsable={false}
          {...getWebProps(0)}
          {...getInertProps(top !== undefined)}
        >
          {children}
        </View>
        {getVisibleLayers(layers).map((layer) => (
          <View
            key={layer.id}
            style={[layout.absoluteFill, styles.layer, layer.phase === "closing" && styles.leaving]}
            collapsable={false}
            // VoiceOver's gesture for "back".
            onAccessibilityEscape={pressBackOnLayers}
            {...getWebProps(layer.id)}
            {...(layer.band < LAYER_BAND.toast && getInertProps(layer.id !== top?.id))}
          >
            <LayerBoundary id={layer.id}>
              <LayerContext value={layer}>{layer.render(layer)}</LayerContext>
            </LayerBoundary>
          </View>
        ))}
        <SecondTapShield topId={top?.id ?? 0} />
      </View>
    </WindowFrame>
  );
}
