import { focusManager, onlineManager, QueryClient } from "@tanstack/react-query";
import { AppState, Platform } from "react-native";
import { watchConnection } from "@/platform/watchConnection";

onlineManager.setEventListener(watchConnection);

// Browsers tell by themselves whether somebody looks.
if (Platform.OS !== "web") {
  focusManager.setEventListener((setFocused) => {
    const subscription = AppState.addEventListener("change", (state) => setFocused(state !== "background"));
    return () => subscription.remove();
  });
}

/**
 * The one cache of server data. Failed queries wait for the reader: the HTTP services have retried already. Without a
 * connection requests fail at once and say so, instead of waiting unseen for its return.
 */
export const rootQueryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: 0,
      refetchIntervalInBackground: false,
      networkMode: "always",
      refetchOnReconnect: true,
    },
    mutations: { networkMode: "always" },
  },
});
