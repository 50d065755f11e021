import { QueryClient } from "@tanstack/react-query";

/** The one cache of server data. Failed queries wait for the reader: the HTTP services have retried already. */
export const rootQueryClient = new QueryClient({
  defaultOptions: { queries: { retry: 0, refetchIntervalInBackground: false } },
});
