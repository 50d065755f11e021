/*
 * Shows a floating menu beside a trigger, or at a given point of the window. Root holds the open
 * state and the anchor's position and shares both through context; the trigger opens the menu, the
 * content turns the anchor into a corner for the panel, and a row closes it and then runs its
 * handler. Trigger, Content and Row need a Root above them. The content passes the same context on
 * inside its layer, so rows read the state that the trigger set.
 */
import { createContext, type ReactNode, useContext } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { FloatingPanel, PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import {
  type Align,
  getPanelInsets,
  type Insets,
  type Point,
  placeBeside,
  type Side,
  type Size,
  type Viewport,
} from "@/components/common/layers/anchor/placement";
import { type AnchoredPanel, useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { createContextHook } from "@/lib/createContextHook";
import { useColors } from "./hooks/useColors";
import {
  CONTEXT_MENU_ANIMATION_CONFIG,
  CONTEXT_MENU_CONTENT_CONFIG,
  CONTEXT_MENU_ROW_CONFIG,
  MenuCard,
} from "./MenuCard";
import { Pressable } from "./Pressable";
import { View, type ViewProps } from "./View";

const ContextMenuContext = createContext<AnchoredPanel | null>(null);

const useContextMenuContext = createContextHook(
  ContextMenuContext,
  "useContextMenuContext must be used within a ContextMenu.Root component",
);

/**
 * Gives null outside a Root, where `useContextMenuContext` reports an error, so the caller must
 * check the result.
 */
export const useContextMenuContextSafe = () => useContext(ContextMenuContext);

const SETTLE_MS = 50;

type ContextMenuProviderProps = {
  children?: ReactNode;
  /** Makes the menu controlled. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** Opens the menu at this point of the window instead of at the trigger. */
  anchorPosition?: Point;
};

function ContextMenuProvider({ children, anchorPosition, ...state }: ContextMenuProviderProps) {
  const panel = useAnchoredPanel({ ...state, settleMs: SETTLE_MS });
  // Replaces the measured anchor with an empty rectangle at the given point and marks it ready at
  // once, as there is nothing to measure. Without `anchorPosition` this is undefined, and
  // spreading it below changes nothing. It has to be spread after `panel` to win.
  const atPoint = anchorPosition && {
    anchorLayout: { ...anchorPosition, width: 0, height: 0 },
    isPositionReady: true,
  };
  return <ContextMenuContext value={{ ...panel, ...atPoint }}>{children}</ContextMenuContext>;
}

type ContextMenuTriggerProps = {
  children?: ReactNode;
  /**
   * `delayLongPress` counts only for "longPress"; with "press" the delay is passed on as
   * undefined.
   */
  triggerType?: "press" | "longPress";
  delayLongPress?: number;
  /** A short tap on a trigger that opens by long press. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

function ContextMenuTrigger({
  triggerType = "press",
  delayLongPress = 300,
  onPress,
  ...props
}: ContextMenuTriggerProps) {
  const { isOpen, open, trigger } = useContextMenuContext();
  return (
    <AnchorTrigger
      {...props}
      ref={trigger}
      opens="menu"
      isOpen={isOpen}
      onOpen={open}
      longPressDelay={triggerType === "longPress" ? delayLongPress : undefined}
      onTap={onPress}
    />
  );
}
ContextMenuTrigger.displayName = "ContextMenu.Trigger";

const { maxHeight, minWidth, padding } = CONTEXT_MENU_CONTENT_CONFIG;

type ContextMenuContentProps = ViewProps & {
  side?: Side;
  /**
   * `string & {}` accepts any string while editors still suggest the `Align` names.
   */
  align?: Align | (string & {});
  sideOffset?: number;
  alignOffset?: number;
  screenInsets?: Partial<Insets>;
};

function ContextMenuContent({
  side = "right",
  align = "start",
  sideOffset = 4,
  alignOffset = 0,
  screenInsets,
  children,
  ...props
}: ContextMenuContentProps) {
  const menu = useContextMenuContext();
  const { isOpen, close, anchorLayout, isPositionReady } = menu;

  function place(panel: Size, viewport: Viewport) {
    // Until the anchor is known there is no position to give, and undefined tells the panel so.
    if (!isPositionReady) return undefined;
    // Uses the size the panel will have under the limits returned below: a measured 90 by 420
    // counts as 120 by 300. Placing it by the raw size would misjudge the overflow at the window's
    // edges.
    const size = { width: Math.max(panel.width, minWidth), height: Math.min(panel.height, maxHeight) };
    // Without an anchor the panel goes in the middle: 120 by 300 in a 400 by 800 window gives left
    // 140 and top 250.
    const corner = anchorLayout
      ? placeBeside(anchorLayout, size, viewport, {
          side,
          align,
          sideOffset,
          alignOffset,
          insets: getPanelInsets(viewport, screenInsets),
          alignEndOnOverflow: true,
        })
      : { left: (viewport.width - size.width) / 2, top: (viewport.height - size.height) / 2 };
    return { ...corner, maxHeight, minWidth };
  }

  return (
    <LayerPortal isOpen={isOpen} onClose={close}>
      <ContextMenuContext value={menu}>
        <PanelBackdrop onPress={close} />
        <FloatingPanel role="menu" place={place} duration={CONTEXT_MENU_ANIMATION_CONFIG.duration} hasSpring>
          <MenuCard p={padding} {...props}>
            {children}
          </MenuCard>
        </FloatingPanel>
      </ContextMenuContext>
    </LayerPortal>
  );
}
ContextMenuContent.displayName = "ContextMenu.Content";

const { disabledOpacity, gap, hoverBackground, minHeight, paddingHorizontal, paddingVertical } =
  CONTEXT_MENU_ROW_CONFIG;
const styles = StyleSheet.create({
  row: { minHeight, justifyContent: "center" },
  disabled: { opacity: disabledOpacity },
});

type ContextMenuRowProps = ViewProps & {
  onPress?: () => void;
  disabled?: boolean;
  /** Closes the menu before `onPress` runs. */
  closeOnPress?: boolean;
};

function ContextMenuRow({ onPress, disabled = false, closeOnPress = true, ...props }: ContextMenuRowProps) {
  const { close } = useContextMenuContext();
  const { colors } = useColors();

  async function press() {
    // `onPress` waits for the promise of `close`, so it can open another layer after this one's
    // close has settled; if `close` rejects, it doesn't run. With `closeOnPress` false it runs at
    // once.
    if (closeOnPress) await close();
    onPress?.();
  }

  return (
    <Pressable
      role="menuitem"
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        styles.row,
        disabled && styles.disabled,
        pressed && { backgroundColor: colors[hoverBackground] },
      ]}
    >
      <View row items="center" gap={gap} ph={paddingHorizontal} pv={paddingVertical} {...props} />
    </Pressable>
  );
}
ContextMenuRow.displayName = "ContextMenu.Row";

export { ContextMenuProvider };

function Root(props: ContextMenuProviderProps) {
  return <ContextMenuProvider {...props} />;
}
Root.displayName = "ContextMenu.Root";

/** Most screens use `menus/ContextMenu`. */
export const ContextMenu = {
  Root,
  Trigger: ContextMenuTrigger,
  Content: ContextMenuContent,
  Row: ContextMenuRow,
};

export default ContextMenu;
