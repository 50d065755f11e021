import * as ReactNative from "react-native";

// Missing in React Native's types.
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies: (onCleared: () => void) => void };
};

/** Signs out of web pages. Only Android stores their cookies. */
export const clearWebViewCookies = () =>
  new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
