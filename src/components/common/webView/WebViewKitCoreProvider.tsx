import { type ReactNode, useEffect } from "react";
import { coreKit } from "./kit/coreKit";
import { type CoreKitSettings, createCoreRequests } from "./kit/createCoreRequests";

/** Gives the pages of the core kit what the app can do for them. */
export function WebViewKitCoreProvider({
  children,
  ...settings
}: CoreKitSettings & { children?: ReactNode }) {
  const { theme } = settings;
  useEffect(() => coreKit.configure(createCoreRequests(settings), settings));
  useEffect(() => coreKit.tellAllPages("theme_changed", { theme }), [theme]);
  return children;
}
