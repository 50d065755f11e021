/*
 * Shows a dialog card centred over a dimmed layer that fills its portal. `Dialog` follows
 * `visible`, while `DialogLayer` fades backdrop and card with one shared value and reports a press
 * outside the card through `onClose`. Neither of them changes `visible`, so the dialog stays open
 * until the caller does.
 */
import { useEffect } from "react";
import { Keyboard, Pressable, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { BACKDROP_OPACITY, DialogView, type DialogViewProps } from "./DialogView";

export type DialogLayerProps = DialogViewProps & {
  onClose?: () => void;
  backdropDismiss?: boolean;
  backdropAnimationDuration?: number;
};

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
  center: { alignItems: "center", justifyContent: "center" },
  backdrop: { backgroundColor: "#000000", pointerEvents: "none" },
  card: { outlineStyle: "none" as "solid" },
});

function DialogLayer({
  onClose,
  backdropDismiss = true,
  backdropAnimationDuration = 150,
  ...view
}: DialogLayerProps) {
  // Runs from 0 to 1 on mount. Halfway, at 0.5, the card's opacity is 0.5 and the backdrop's 0.5 *
  // 0.8 = 0.4.
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(1, { duration: backdropAnimationDuration }));
  }, [shown, backdropAnimationDuration]);
  const backdropStyle = useAnimatedStyle(() => ({ opacity: shown.get() * BACKDROP_OPACITY }));
  const contentStyle = useAnimatedStyle(() => ({ opacity: shown.get() }));

  // The dimmed view takes no pointer events, so a press on it lands on the outer pressable. The
  // inner pressable catches presses on the card, which would otherwise close the dialog.
  return (
    <Pressable
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={[styles.fill, styles.center]}
      onPress={() => backdropDismiss && onClose?.()}
    >
      <Animated.View style={[styles.fill, styles.backdrop, backdropStyle]} />
      <Animated.View style={contentStyle}>
        <Pressable
          role="dialog"
          aria-modal
          aria-label={view.title || view.description || view.caption}
          accessible={false}
          tabIndex={-1}
          style={styles.card}
        >
          <DialogView {...view} />
        </Pressable>
      </Animated.View>
    </Pressable>
  );
}

type Props = DialogLayerProps & { visible: boolean };

/** A controlled dialog. Most screens use `popups/Dialog`. */
export function Dialog({ visible, ...dialog }: Props) {
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  // `backdropDismiss` governs backdrop presses only; a close requested by `LayerPortal` calls
  // `onClose` either way.
  return (
    <LayerPortal isOpen={visible} onClose={() => dialog.onClose?.()}>
      <DialogLayer {...dialog} />
    </LayerPortal>
  );
}
