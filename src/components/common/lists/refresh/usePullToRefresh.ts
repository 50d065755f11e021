import { useState } from "react";

/** The state of a pulled list; it ends with the load, also a failed one. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  return {
    isRefreshing,
    refreshPage() {
      setRefreshing(true);
      void load()
        .catch(() => {})
        .then(() => setRefreshing(false));
    },
  };
}
