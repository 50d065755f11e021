/*
 * Shows the actions in a panel at the touch point, above a backdrop that dims the screen. Both the
 * backdrop and the rows close the menu through the layer, and `onClose` follows from the layer's
 * phase, not from the press. `placeAtPoint` chooses the corner once the panel's size is known, and
 * the panel scrolls if the actions don't fit.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { FloatingPanel } from "@/components/common/layers/anchor/FloatingPanel";
import type { Rect } from "@/components/common/layers/anchor/records";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { FullScreenOverlay } from "@/components/common/popups/FullScreenOverlay";
import { haptic } from "@/platform/haptic";
import { ActionRow } from "./ActionRow";
import { placeAtPoint } from "./placeAtPoint";
import type { ContextMenuAction } from "./records";

/**
 * Must equal the margin in `placeAtPoint`. In a window 844 high the menu is at most 812, so one
 * that starts at 16 ends at 828, again 16 from the edge.
 */
const EDGE = 16;
const styles = StyleSheet.create({
  menu: {
    borderRadius: 12,
    minWidth: 254,
    maxWidth: 280,
    boxShadow: "0px 4px 12px rgba(0, 0, 0, 0.15)",
  },
});

export type ContextMenuViewProps = {
  actions: ContextMenuAction[];
  /** The touch point, without a size. */
  position: Rect;
  /** Told as soon as the menu begins to go, whatever closed it. */
  onClose: () => void;
  backdropStyle?: StyleProp<ViewStyle>;
  menuStyle?: StyleProp<ViewStyle>;
};

export function ContextMenuView({
  actions,
  position,
  onClose,
  backdropStyle,
  menuStyle,
}: ContextMenuViewProps) {
  const { id, phase, close } = useLayer();
  const { colors } = useColors();
  // The style may be an array or nested, so it is flattened before its colour is read.
  const backdropColor = StyleSheet.flatten(backdropStyle)?.backgroundColor;

  // With `onClose` as a dependency instead, a parent's render during the fade could report the
  // same close twice.
  const report = useEffectEvent(onClose);
  useEffect(() => {
    if (phase === "closing") report();
  }, [phase]);

  function choose({ onPress }: ContextMenuAction) {
    // The rows stand until the backdrop has faded: only the first press counts.
    if (!isLayerOpen(id)) return;
    haptic.selection();
    // Closing comes before the action, which waits a frame: the layer is then no longer taking
    // choices when the action's own code runs.
    void close();
    requestAnimationFrame(onPress);
  }

  return (
    <>
      <FullScreenOverlay
        overlayColor={backdropColor ? String(backdropColor) : "#000000"}
        maxOpacity={0.3}
        onPress={() => void close()}
      />
      <FloatingPanel
        role="menu"
        place={(size, room) => ({
          ...placeAtPoint(position, size, room),
          maxHeight: room.height - 2 * EDGE,
        })}
        duration={200}
        startScale={0.9}
        style={[styles.menu, { backgroundColor: colors.popover }, menuStyle]}
      >
        <ScrollView showsVerticalScrollIndicator={false} bounces={false} keyboardShouldPersistTaps="always">
          {actions.map((action, index) => (
            <ActionRow
              key={`${action.id}-${index}`}
              action={action}
              isLast={index === actions.length - 1}
              onPress={() => choose(action)}
            />
          ))}
        </ScrollView>
      </FloatingPanel>
    </>
  );
}
