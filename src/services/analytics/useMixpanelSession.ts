import { useEffect } from "react";
import { AppState } from "react-native";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { MixpanelController } from "./adapters";

/** Reminds Mixpanel of who is signed in each time the app comes back to the front. */
export function useMixpanelSession() {
  const userId = useCurrentUserStore((state) => state.currentUser?.id);
  useEffect(() => {
    if (!userId) return;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") MixpanelController.identify(userId);
    });
    return () => subscription.remove();
  }, [userId]);
}
