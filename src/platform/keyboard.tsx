import { Platform } from "react-native";
import { KeyboardEvents } from "react-native-keyboard-controller";

export { KeyboardAvoidingView, KeyboardProvider } from "react-native-keyboard-controller";

export type KeyboardState = {
  isVisible: boolean;
  /** Height of the part of the window that the keyboard covers. */
  height: number;
};

const [SHOWN, HIDDEN] =
  Platform.OS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);

/** In contrast to React Native's events, the height includes Android's navigation bar. */
export function watchKeyboard(onChange: (keyboard: KeyboardState) => void): () => void {
  const subscriptions = [
    KeyboardEvents.addListener(SHOWN, ({ height }) => onChange({ isVisible: true, height })),
    KeyboardEvents.addListener(HIDDEN, () => onChange({ isVisible: false, height: 0 })),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
