/*
 * Keeps the request handlers of authKit in step with the settings and theme, and announces theme
 * changes to its pages.
 */
import { type ReactNode, useEffect } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { authKit } from "./kit/authKit";
import { type AuthKitSettings, createAuthRequests } from "./kit/createAuthRequests";

/** Gives the sign-in pages their hold on the session. */
export function AuthWebViewKitProvider({
  children,
  ...settings
}: AuthKitSettings & { children?: ReactNode }) {
  const theme = useColors().isDark ? "dark" : "light";
  // Runs after each render and ahead of the message below, so a page that reacts to it with
  // get_app gets the new theme.
  useEffect(() => authKit.configure(createAuthRequests(settings, theme), settings));
  useEffect(() => authKit.tellAllPages("theme_changed", { theme }), [theme]);
  return children;
}
