import {
  focusManager,
  onlineManager,
  QueryClient,
  type QueryKey,
  type QueryMeta,
} from "@tanstack/react-query";
import { AppState, Platform } from "react-native";
import { watchConnection } from "@/platform/connection";

declare module "@tanstack/react-query" {
  interface Register {
    queryMeta: {
      /** Saved on the device and shown at the next start, before the server responds. */
      isSaved?: true;
      /** The response changes when the user blocks a work or another user. */
      isBlockDependent?: true;
    };
  }
}

onlineManager.setEventListener(watchConnection);

// Browsers report their visibility themselves.
if (Platform.OS !== "web") {
  focusManager.setEventListener((setFocused) => {
    const subscription = AppState.addEventListener("change", (state) => setFocused(state !== "background"));
    return () => subscription.remove();
  });
}

/** Without retries, because the HTTP services retry. Offline, requests fail at once instead of being paused. */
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

/** Sets `meta` for all queries whose keys begin with a `_def`. Call it for a factory before its single queries. */
export function addQueryMeta(meta: QueryMeta, ...definitions: { _def: QueryKey }[]) {
  for (const { _def } of definitions) {
    const known = rootQueryClient.getQueryDefaults(_def).meta;
    rootQueryClient.setQueryDefaults(_def, { meta: { ...known, ...meta } });
  }
}
