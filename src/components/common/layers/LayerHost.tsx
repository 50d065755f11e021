import { type ReactNode, useInsertionEffect, useLayoutEffect, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { frameView } from "./anchor/measureInFrame";
import { useLayerFocus } from "./focus";
import { getReach } from "./getReach";
import { LayerBoundary } from "./LayerBoundary";
import { LayerContext } from "./LayerContext";
import {
  getDrawnLayers,
  getTopLayer,
  LAYER_BAND,
  pressBackOnLayers,
  setHosted,
  useLayersStore,
} from "./layersStore";
import { noteTap, SecondTapShield } from "./SecondTapShield";
import { useLayerBack } from "./useLayerBack";
import { WindowFrame } from "./WindowFrame";

const styles = StyleSheet.create({
  // In a browser "box-none" works from a style sheet only.
  layer: { pointerEvents: "box-none" },
  leaving: { pointerEvents: "none" },
});

const mark = (id: number): object => (Platform.OS === "web" ? { dataSet: { layer: id }, tabIndex: -1 } : {});

/**
 * Draws the screens and, above them, every open sheet, dialog, cover and toast. `collapsable` keeps the phone's
 * view flattening from lifting a screen's part above a layer.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useLayersStore((state) => state.layers);
  const top = getTopLayer(layers);
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  useLayerFocus(top?.id ?? 0);
  useLayerBack(top?.id ?? 0);
  // Earlier than any effect of a screen, which may open a layer at once.
  useInsertionEffect(() => setHosted(true), []);
  useLayoutEffect(() => () => setHosted(false), []);

  return (
    <WindowFrame value={frame}>
      <View
        ref={frameView}
        style={layout.absoluteFill}
        collapsable={false}
        onStartShouldSetResponderCapture={noteTap}
        onLayout={({ nativeEvent: { layout } }) => setFrame({ width: layout.width, height: layout.height })}
      >
        <View style={layout.absoluteFill} collapsable={false} {...mark(0)} {...getReach(top !== undefined)}>
          {children}
        </View>
        {getDrawnLayers(layers).map((layer) => (
          <View
            key={layer.id}
            style={[layout.absoluteFill, styles.layer, layer.phase === "closing" && styles.leaving]}
            collapsable={false}
            // VoiceOver's gesture for "back": iPhones have no button, and a backdrop is no element.
            onAccessibilityEscape={pressBackOnLayers}
            {...mark(layer.id)}
            {...(layer.band < LAYER_BAND.toast && getReach(layer.id !== top?.id))}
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
