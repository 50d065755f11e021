import { Fragment, type ReactNode, useEffectEvent, useLayoutEffect } from "react";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { runToggleClient } from "./runToggleClient";

/** Everything below is built anew with the toggles of whoever signs in or out. */
export function UnleashProvider({ children }: { children: ReactNode }) {
  const currentUser = useCurrentUserStore((state) => state.currentUser);
  const start = useEffectEvent(() => runToggleClient(currentUser));
  const userId = currentUser?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one client for each account
  useLayoutEffect(() => start(), [userId]);
  return <Fragment key={userId}>{children}</Fragment>;
}
