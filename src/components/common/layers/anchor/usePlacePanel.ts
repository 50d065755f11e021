import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { type PanelAlign, placePanel } from "./placePanel";
import type { Rect, Size } from "./records";

/** Places panels in the window as it is now. */
export function usePlacePanel() {
  const frame = useWindowFrame();
  const topInset = useContext(SafeAreaInsetsContext)?.top;
  return (anchor: Rect | undefined, size: Size, align?: PanelAlign) =>
    placePanel(anchor, size, frame, { align, topInset });
}
