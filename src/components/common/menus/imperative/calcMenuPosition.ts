import { getPanelInsets, placeBeside } from "@/components/common/layers/anchor/placement";
import type { Room, Size } from "@/components/common/layers/anchor/records";
import type { AnchorRect, ContextMenuOptions } from "./records";

/** Under its anchor with the right edges level, unless the caller or the room says otherwise. */
export const calcMenuPosition = (
  anchor: AnchorRect,
  menu: Size,
  room: Room,
  { side = "bottom", align = "end", sideOffset = 4, alignOffset = 0, screenInsets }: MenuPlacement,
) =>
  placeBeside(anchor, menu, room, {
    side,
    align,
    sideOffset,
    alignOffset,
    insets: getPanelInsets(room, screenInsets),
  });

export type MenuPlacement = Pick<
  ContextMenuOptions,
  "side" | "align" | "sideOffset" | "alignOffset" | "screenInsets"
>;
