import { Keyboard, Platform } from "react-native";

export type KeyboardState = {
  isVisible: boolean;
  /** How much of the app's window the keyboard covers. */
  height: number;
};

const [SHOWN, HIDDEN] =
  Platform.OS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);

/** Tells of each change of the on-screen keyboard. Returns the end of the watch. */
export function watchKeyboard(onChange: (keyboard: KeyboardState) => void): () => void {
  const subscriptions = [
    Keyboard.addListener(SHOWN, ({ endCoordinates: { height } }) => onChange({ isVisible: true, height })),
    Keyboard.addListener(HIDDEN, () => onChange({ isVisible: false, height: 0 })),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
