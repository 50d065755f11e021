import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

const LEAST = 160;

type Room = {
  wanted: number;
  /** The input at its highest, with the gap above it. */
  below: number;
};

/** On a small phone the keyboard leaves less room than the panel would like. */
export function useShortcutPanelHeight({ wanted, below }: Room) {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const room = height - top - (keyboardVisible ? keyboardHeight : 0) - below;
  return Math.min(wanted, Math.max(LEAST, room));
}
