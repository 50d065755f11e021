/*
 * Draws one sheet as a shade over the whole window and a dialog panel that begins just below the
 * window's bottom edge and is lifted by a transform. The store supplies options and progress,
 * while the gestures and the effects in `useSheetStyles` move the shared height that the animated
 * styles read. Layout of the body feeds its height back to the store, which a sheet sized by its
 * content needs before it can open. Content can reach up through two contexts, one for the motion
 * and one to set the panel's background.
 */
import { useEffect, useRef, useState } from "react";
import { Keyboard, Platform, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useStore } from "zustand";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useLabelFromHeading } from "@/components/common/layers/LayerContext";
import { closeLayer, type Layer } from "@/components/common/layers/layersStore";
import { layout } from "@/components/common/layouts/layout";
import { SheetBackgroundContext } from "@/components/common/sheets/useSheetBackground";
import { watchKeyboard } from "@/platform/keyboard";
import { createSheetEvents, createSheetMotion, SheetMotionContext } from "./createSheetMotion";
import type { SheetStore } from "./sheetStore";
import { useContentTouches } from "./useContentTouches";
import { useSheetStyles } from "./useSheetStyles";

/**
 * Yields an empty style on native, so web-only values such as `clip` never reach the native style
 * system.
 */
const web = (style: object): ViewStyle => (Platform.OS === "web" ? style : {});

const styles = StyleSheet.create({
  // With `hidden`, the browser would scroll focused content into view.
  window: web({ overflow: "clip" }),
  shade: { backgroundColor: "#000000" },
  panel: { position: "absolute", left: 0, right: 0, overflow: "hidden", ...web({ outlineStyle: "none" }) },
  corners: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  content: { flexGrow: 1, flexShrink: 1 },
  floatingHandle: { position: "absolute", top: 0, alignSelf: "center", zIndex: 1 },
});

type Props = { layer: Layer; store: SheetStore };

export function SheetView({ layer, store }: Props) {
  const { id, phase, dismissible, isBusy } = layer;
  // The state initialisers run once per mounted view, so the callbacks and gestures keep their
  // identity across renders. The events come first because the motion captures them in its
  // worklets.
  const [events] = useState(() => createSheetEvents(id, store));
  const [motion] = useState(() => createSheetMotion(events));
  const { panel, body, shade, window, onBodyHeight } = useSheetStyles({
    layer,
    store,
    motion,
    events,
  });
  const { options, contentId, settledIndex } = useStore(store);
  const { colors } = useColors();
  // While undefined, the card colour or the one in `options.style` shows; once set, it overrides
  // both, as it comes later in the style array.
  const [background, setBackground] = useState<ColorToken>();
  const dialog = useRef<View>(null);
  const content = useRef<View>(null);
  useContentTouches(content, motion);
  useLabelFromHeading(dialog, options.label);

  // Replacing the content raises `contentId`, which remounts the subtree through its key, so focus
  // moves to the dialog that stays mounted.
  useEffect(() => {
    // The layer host focuses the first content.
    if (contentId > 0) dialog.current?.focus();
  }, [contentId]);
  // A ref lets a backdrop press read the current keyboard state without rendering the sheet on
  // each change.
  const isTyping = useRef(false);
  useEffect(
    () =>
      watchKeyboard(({ isVisible }) => {
        isTyping.current = isVisible;
      }),
    [],
  );
  useEffect(() => {
    if (phase === "closing") Keyboard.dismiss();
  }, [phase]);

  // The first matching case wins: with the keyboard up, a press only dismisses it, and a further
  // press reaches `onPressBackdrop`, or closes a dismissible sheet if there is no such callback.
  const pressBackdrop = () => {
    // Ignores the second tap on the button that opened the sheet.
    if (settledIndex === undefined || isBusy) return;
    if (isTyping.current) Keyboard.dismiss();
    else if (options.onPressBackdrop) options.onPressBackdrop();
    else if (dismissible) void closeLayer(id, { reason: "backdrop" });
  };

  // With a window 800 high and 300 visible, the panel's top starts at 800 and moves by -300 to
  // 500, if no keyboard lifts it further.
  return (
    <View style={[layout.absoluteFill, styles.window]}>
      <Animated.View style={[layout.absoluteFill, styles.shade, shade]}>
        <Pressable
          testID="sheet-backdrop"
          accessible={false}
          aria-hidden
          tabIndex={-1}
          style={layout.absoluteFill}
          onPress={pressBackdrop}
        />
      </Animated.View>
      <Animated.View
        ref={dialog}
        role="dialog"
        aria-modal
        aria-label={options.label}
        tabIndex={-1}
        style={[
          styles.panel,
          styles.corners,
          { top: window, height: window, backgroundColor: colors.card },
          options.style,
          background && { backgroundColor: colors[background] },
          panel,
        ]}
      >
        <Animated.View style={body} onLayout={({ nativeEvent }) => onBodyHeight(nativeEvent.layout.height)}>
          {options.handle && (
            <GestureDetector gesture={motion.handleGesture}>
              <View
                testID="sheet-handle"
                collapsable={false}
                style={options.hasFloatingHandle && styles.floatingHandle}
              >
                {options.handle}
              </View>
            </GestureDetector>
          )}
          <GestureDetector gesture={motion.contentGesture}>
            <View ref={content} collapsable={false} style={styles.content}>
              <SheetMotionContext key={contentId} value={motion}>
                <SheetBackgroundContext value={setBackground}>{options.content}</SheetBackgroundContext>
              </SheetMotionContext>
            </View>
          </GestureDetector>
        </Animated.View>
      </Animated.View>
    </View>
  );
}
