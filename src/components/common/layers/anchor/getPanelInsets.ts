import type { Insets, Room } from "./records";

const EDGE = 16;

/** What stays free at the room's edges. Callers count from the window's, and may count the keyboard in. */
export const getPanelInsets = ({ covered }: Room, insets: Partial<Insets> = {}): Insets => ({
  top: insets.top ?? EDGE,
  right: insets.right ?? EDGE,
  bottom: insets.bottom === undefined ? EDGE : Math.max(insets.bottom - covered, 0),
  left: insets.left ?? EDGE,
});
