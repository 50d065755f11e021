import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { type PanelAlign, placePanel } from "./placePanel";
import type { Rect, Size } from "./records";

/** Places panels in their room, below what the system's bar covers. */
export function usePlacePanel() {
  const topInset = useContext(SafeAreaInsetsContext)?.top;
  return (anchor: Rect | undefined, size: Size, room: Size, align?: PanelAlign) =>
    placePanel(anchor, size, room, { align, topInset });
}
