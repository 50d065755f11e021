import { placeBeside } from "@/components/common/layers/anchor/placeBeside";
import type { Size } from "@/components/common/layers/anchor/records";
import type { AnchorRect, ContextMenuOptions, MenuInsets } from "./records";

const EDGE = 16;

const resolveInsets = (insets: Partial<MenuInsets> = {}): MenuInsets => ({
  top: insets.top ?? EDGE,
  right: insets.right ?? EDGE,
  bottom: insets.bottom ?? EDGE,
  left: insets.left ?? EDGE,
});

/** Under its anchor with the right edges level, unless the caller or the room says otherwise. */
export const calcMenuPosition = (
  anchor: AnchorRect,
  menu: Size,
  frame: Size,
  { side = "bottom", align = "end", sideOffset = 4, alignOffset = 0, screenInsets }: MenuPlacement,
) =>
  placeBeside(anchor, menu, frame, {
    side,
    align,
    sideOffset,
    alignOffset,
    insets: resolveInsets(screenInsets),
  });

export type MenuPlacement = Pick<
  ContextMenuOptions,
  "side" | "align" | "sideOffset" | "alignOffset" | "screenInsets"
>;
