import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT } from "@/features/shortcuts/panelHeights";

/** The input at its highest, with the gap above it. */
const BELOW = 178;
const LEAST = 160;

/** On a small phone the keyboard leaves less room than the panel would like. */
export function usePanelHeight() {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const room = height - top - (keyboardVisible ? keyboardHeight : 0) - BELOW;
  return Math.min(EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT, Math.max(LEAST, room));
}
