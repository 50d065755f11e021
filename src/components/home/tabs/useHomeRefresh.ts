import type { RefreshControl } from "@/components/common/lists/RefreshFrame";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";

/** A home is pulled down to load anew. */
export function useHomeRefresh(): RefreshControl {
  const { isRefreshing, refreshHomeData } = useRefetchHomeData();
  return { refreshing: isRefreshing, onRefresh: () => void refreshHomeData() };
}
