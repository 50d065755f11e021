/*
 * Draws a long press menu as a dimmed backdrop and a scrolling panel of actions placed at the
 * touch point. The surrounding layer owns the open and closing state: a press on the backdrop or
 * on a row asks it to close, and the change of phase then triggers `onClose`. A chosen action runs
 * one frame after closing was requested.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { FloatingPanel } from "@/components/common/layers/anchor/FloatingPanel";
import type { Point, Rect, Size } from "@/components/common/layers/anchor/placement";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { FullScreenOverlay } from "@/components/common/popups/FullScreenOverlay";
import { haptic } from "@/platform/haptic";

export type ContextMenuAction = {
  id: string;
  label: string;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
};

const actionRowStyles = StyleSheet.create({
  row: { height: 40, justifyContent: "center", paddingHorizontal: 16 },
});

/**
 * Disabled wins over destructive, so an unavailable delete action is grey, not in the warning
 * colour.
 */
const getColor = ({ disabled, destructive }: ContextMenuAction) => {
  if (disabled) return "lineGray3";
  return destructive ? "destructive" : "primary";
};

type Props = { action: ContextMenuAction; isLast: boolean; onPress: () => void };

function ActionRow({ action, isLast, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="menuitem"
      disabled={action.disabled}
      onPress={onPress}
      style={[actionRowStyles.row, !isLast && { borderBottomWidth: 0.5, borderBottomColor: colors.border }]}
    >
      <Typo size="base" leading="none" weight="medium" numberOfLines={1} fontColor={getColor(action)}>
        {action.label}
      </Typo>
    </Pressable>
  );
}

const EDGE = 16;

/**
 * Starts the menu at the point if its end stays 16 clear of the far edge, otherwise ends it at the
 * point. In a viewport of 844 with a size of 120, a point of 700 stays because 820 <= 828, while
 * 720 would reach 840 and becomes 600. The outer `max` applies to both results: a point of 5 also
 * becomes 16.
 */
const place = (point: number, size: number, viewport: number) =>
  Math.max(point + size <= viewport - EDGE ? point : point - size, EDGE);

/** The menu's corner is at the point, on the side where it fits. */
export const placeAtPoint = ({ x, y }: Point, menu: Size, frame: Size) => ({
  left: place(x, menu.width, frame.width),
  top: place(y, menu.height, frame.height),
});

const contextMenuViewStyles = StyleSheet.create({
  menu: {
    borderRadius: 12,
    minWidth: 254,
    maxWidth: 280,
    boxShadow: "0px 4px 12px rgba(0, 0, 0, 0.15)",
  },
});

export type ContextMenuViewProps = {
  actions: ContextMenuAction[];
  /** The touch position, with a size of 0. */
  position: Rect;
  /** Called when the menu starts to close. */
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
  // Only the colour is taken from `backdropStyle`; its other properties have no effect. The
  // overlay falls back to black.
  const backdropColor = StyleSheet.flatten(backdropStyle)?.backgroundColor;

  // Keeps `onClose` out of the effect's dependencies. Otherwise a parent that passes a new
  // function while the menu is closing would be told a second time.
  const report = useEffectEvent(onClose);
  useEffect(() => {
    // Watching the phase covers each way of closing, so the backdrop and the rows needn't report
    // for themselves.
    if (phase === "closing") report();
  }, [phase]);

  function choose({ onPress }: ContextMenuAction) {
    // Ignores presses during the closing animation.
    if (!isLayerOpen(id)) return;
    haptic.selection();
    void close();
    // Waits for the next frame, so the action's own work, such as opening another popup, begins
    // after this press is handled and closing has been requested.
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
        place={(size, viewport) => ({
          ...placeAtPoint(position, size, viewport),
          maxHeight: viewport.height - 2 * EDGE,
        })}
        duration={200}
        startScale={0.9}
        style={[contextMenuViewStyles.menu, { backgroundColor: colors.popover }, menuStyle]}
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
