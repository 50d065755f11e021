import * as ReactNative from "react-native";

// Exported, but missing from the types.
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies: (onCleared: () => void) => void };
};

/** Signs the app's web pages out. iOS keeps the cookies of web views apart, where only a view reaches them. */
export const clearWebViewCookies = () =>
  new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
