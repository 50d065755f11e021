/*
 * Draws a menu of grouped rows beside an anchor rectangle, with a backdrop that closes it.
 * Placement options are gathered from the props, completed with defaults in `calcMenuPosition` and
 * handed to `placeBeside` with the panel's measured size. A choice asks the layer to close and
 * runs the item's action in the next frame. On closing, the panel disappears at once while the
 * layer itself stays for the length of a double tap.
 */
import { Fragment, type ReactNode, type RefObject, useEffect, useEffectEvent } from "react";
import { StyleSheet, type View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import {
  CONTEXT_MENU_CONTENT_CONFIG,
  CONTEXT_MENU_ROW_CONFIG,
  MenuCard,
} from "@/components/common/design/MenuCard";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { FloatingPanel, PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import {
  type Align,
  getPanelInsets,
  type Insets,
  placeBeside,
  type Rect,
  type Side,
  type Size,
  type Viewport,
} from "@/components/common/layers/anchor/placement";
import { useLayer } from "@/components/common/layers/LayerContext";
import { DOUBLE_TAP_MS, isLayerOpen } from "@/components/common/layers/layersStore";
import { usePopupContext } from "@/components/common/popups/core/ExternalPopupContext";
import { wait } from "@/lib/async";

/** Relative to the app's window. */
export type AnchorRect = Rect;
export type MenuInsets = Insets;

export type ContextMenuItem = {
  /**
   * Used as the React key of the row, and the first item's key also identifies its group. Keys
   * must therefore differ within a group, and the first keys must differ between groups.
   */
  key: string;
  /** An element is rendered unchanged. */
  label: ReactNode;
  /**
   * Called one frame after the menu was asked to close, and not at all for presses made once the
   * layer is no longer open.
   */
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
};

export type ContextMenuOptions = {
  /** Groups of rows, separated by lines. */
  items: ContextMenuItem[][];
  anchorRect?: AnchorRect;
  /** Measured when `anchorRect` is missing. */
  anchorRef?: RefObject<View | null>;
  side?: Side;
  /**
   * `string & {}` accepts any string while editors still suggest the values of `Align`.
   */
  align?: Align | (string & {});
  sideOffset?: number;
  alignOffset?: number;
  screenInsets?: Partial<MenuInsets>;
  minWidth?: number;
  /** Called once, however the menu closes. */
  onClose?: () => void;
};

const { disabledOpacity, hoverBackground, minHeight, paddingHorizontal, paddingVertical } =
  CONTEXT_MENU_ROW_CONFIG;
const contextMenuItemRowStyles = StyleSheet.create({
  row: { justifyContent: "center", minHeight, paddingHorizontal, paddingVertical },
  disabled: { opacity: disabledOpacity },
});

type ContextMenuItemRowProps = { item: ContextMenuItem; onPress: () => void };

/**
 * A string label gets the menu's text style and the destructive colour. For an element,
 * `destructive` changes nothing, but the row still fades when disabled and darkens or lightens
 * through its pressed background.
 */
function ContextMenuItemRow({ item: { label, destructive, disabled }, onPress }: ContextMenuItemRowProps) {
  const { colors } = useColors();
  return (
    <Pressable
      role="menuitem"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        contextMenuItemRowStyles.row,
        disabled && contextMenuItemRowStyles.disabled,
        pressed && { backgroundColor: colors[hoverBackground] },
      ]}
    >
      {typeof label === "string" ? (
        <Typo size="sm" fontColor={destructive ? "destructive" : "primary"}>
          {label}
        </Typo>
      ) : (
        label
      )}
    </Pressable>
  );
}

/** Below its anchor and right-aligned by default, within the window. */
const calcMenuPosition = (
  anchor: AnchorRect,
  menu: Size,
  viewport: Viewport,
  { side = "bottom", align = "end", sideOffset = 4, alignOffset = 0, screenInsets }: MenuPlacement,
) =>
  placeBeside(anchor, menu, viewport, {
    side,
    align,
    sideOffset,
    alignOffset,
    insets: getPanelInsets(viewport, screenInsets),
  });

/**
 * Must list the same options that `calcMenuPosition` reads: the view passes on whatever its other
 * props leave over, so a new placement option has to be added in both places.
 */
type MenuPlacement = Pick<
  ContextMenuOptions,
  "side" | "align" | "sideOffset" | "alignOffset" | "screenInsets"
>;

/**
 * Limits both the panel and the height used to place it. Without the second limit, a long menu
 * opening above its anchor would be placed by its full height and leave a gap.
 */
const { maxHeight } = CONTEXT_MENU_CONTENT_CONFIG;
const imperativeContextMenuViewStyles = StyleSheet.create({ card: { overflow: "hidden" } });

type ImperativeContextMenuViewProps = MenuPlacement &
  Pick<ContextMenuOptions, "items" | "minWidth" | "onClose"> & { anchor: AnchorRect };

export function ImperativeContextMenuView({
  anchor,
  items,
  minWidth = CONTEXT_MENU_CONTENT_CONFIG.minWidth,
  onClose,
  ...placement
}: ImperativeContextMenuViewProps) {
  const { id, phase, close } = useLayer();
  const { addHideAnimation } = usePopupContext();
  // Registers a pause as the popup's hide animation, which keeps the layer present after the panel
  // is gone. What `addHideAnimation` returns serves as the effect's cleanup.
  useEffect(() => addHideAnimation(() => wait(DOUBLE_TAP_MS)), [addHideAnimation]);

  // Reads the newest `onClose` without making it a dependency, so a new function during closing
  // causes no second call. The effect still runs when the component renders null, because it stays
  // mounted.
  const report = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (phase === "closing") report();
  }, [phase]);

  function choose({ onPress }: ContextMenuItem) {
    // A second press may arrive before the rows are removed; without this check it would run
    // another action.
    if (!isLayerOpen(id)) return;
    void close();
    requestAnimationFrame(onPress);
  }

  // The layer stays to catch the second tap of a double tap.
  if (phase === "closing") return null;
  // Empty groups are dropped before the index is taken, so `[[], [a], [b]]` gets a single divider,
  // between a and b, and none at the top.
  return (
    <>
      <PanelBackdrop onPress={() => void close()} />
      <FloatingPanel
        role="menu"
        duration={150}
        style={{ minWidth }}
        place={({ width, height }, viewport) => ({
          ...calcMenuPosition(anchor, { width, height: Math.min(height, maxHeight) }, viewport, placement),
          maxHeight,
        })}
      >
        <MenuCard style={imperativeContextMenuViewStyles.card}>
          {items
            .filter((group) => group.length)
            .map((group, index) => (
              <Fragment key={group[0]?.key}>
                {index > 0 && <Divider />}
                {group.map((item) => (
                  <ContextMenuItemRow key={item.key} item={item} onPress={() => choose(item)} />
                ))}
              </Fragment>
            ))}
        </MenuCard>
      </FloatingPanel>
    </>
  );
}
