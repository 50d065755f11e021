/*
 * Shows a context menu's panel in a layer with a backdrop that closes it on a press. The panel's
 * size and the available room go to `place`, which puts it beside the anchor, or in the middle
 * when there is none.
 */
import type { ViewProps } from "@/components/common/design/View";
import { FloatingPanel, PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import {
  type Align,
  getPanelInsets,
  placeBeside,
  type Side,
} from "@/components/common/layers/anchor/placement";
import type { Insets, Room, Size } from "@/components/common/layers/anchor/records";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { ContextMenuContext, useContextMenuContext } from "./ContextMenuContext";
import { CONTEXT_MENU_ANIMATION_CONFIG, CONTEXT_MENU_CONTENT_CONFIG } from "./constants";
import { MenuCard } from "./MenuCard";

const { maxHeight, minWidth, padding } = CONTEXT_MENU_CONTENT_CONFIG;

type Props = ViewProps & {
  side?: Side;
  align?: Align | (string & {});
  sideOffset?: number;
  alignOffset?: number;
  screenInsets?: Partial<Insets>;
};

/** The panel with the rows. */
export function ContextMenuContent({
  side = "right",
  align = "start",
  sideOffset = 4,
  alignOffset = 0,
  screenInsets,
  children,
  ...props
}: Props) {
  // Read here and provided again inside `LayerPortal`, so the rows get the same menu wherever the
  // portal mounts them.
  const menu = useContextMenuContext();
  const { isOpen, close, anchorLayout, isPositionReady } = menu;

  function place(panel: Size, room: Room) {
    // Until the menu reports its position as ready, undefined stands for no place yet.
    if (!isPositionReady) return undefined;
    // Uses the same limits that are returned with the corner, so the position fits the final size:
    // a panel taller than `maxHeight` is placed as one of exactly that height.
    const size = { width: Math.max(panel.width, minWidth), height: Math.min(panel.height, maxHeight) };
    const corner = anchorLayout
      ? placeBeside(anchorLayout, size, room, {
          side,
          align,
          sideOffset,
          alignOffset,
          insets: getPanelInsets(room, screenInsets),
          endsLevel: true,
        })
      : { left: (room.width - size.width) / 2, top: (room.height - size.height) / 2 };
    return { ...corner, maxHeight, minWidth };
  }

  return (
    <LayerPortal isOpen={isOpen} onClose={close}>
      <ContextMenuContext value={menu}>
        <PanelBackdrop onPress={close} />
        <FloatingPanel role="menu" place={place} duration={CONTEXT_MENU_ANIMATION_CONFIG.duration} springs>
          <MenuCard p={padding} {...props}>
            {children}
          </MenuCard>
        </FloatingPanel>
      </ContextMenuContext>
    </LayerPortal>
  );
}
ContextMenuContent.displayName = "ContextMenu.Content";
