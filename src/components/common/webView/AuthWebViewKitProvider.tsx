import { type ReactNode, useEffect } from "react";
import { authKit } from "./kit/authKit";
import { type AuthKitSettings, createAuthRequests } from "./kit/createAuthRequests";

/** Gives the sign-in pages their hold on the session. */
export function AuthWebViewKitProvider({
  children,
  ...settings
}: AuthKitSettings & { children?: ReactNode }) {
  useEffect(() => authKit.configure(createAuthRequests(settings), settings));
  return children;
}
