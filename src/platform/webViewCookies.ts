import * as ReactNative from "react-native";

// Exported, but missing from the types.
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies: (onCleared: () => void) => void };
};

/** Signs the app's web pages out. On iOS their views keep no cookies in the first place. */
export const clearWebViewCookies = () =>
  new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
