import { Platform } from "react-native";
import { KeyboardEvents } from "react-native-keyboard-controller";

export type KeyboardState = {
  isVisible: boolean;
  /** How much of the app's window the keyboard covers. */
  height: number;
};

const [SHOWN, HIDDEN] =
  Platform.OS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);

/**
 * Tells of each change of the on-screen keyboard. Returns the end of the watch. React Native's own events leave
 * out the part of the keyboard that lies over Android's navigation bar.
 */
export function watchKeyboard(onChange: (keyboard: KeyboardState) => void): () => void {
  const subscriptions = [
    KeyboardEvents.addListener(SHOWN, ({ height }) => onChange({ isVisible: true, height })),
    KeyboardEvents.addListener(HIDDEN, () => onChange({ isVisible: false, height: 0 })),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
