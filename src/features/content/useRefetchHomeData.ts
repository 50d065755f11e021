import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { refreshAfterBlock } from "./refreshAfterBlock";
import { refreshHomeData } from "./refreshHomeData";

/** Brings the homes up to date with what a person has just blocked, chosen or proved. */
export function useRefetchHomeData() {
  const queryClient = useQueryClient();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    async refetchHomeDataWhenBlockAction() {
      await refreshAfterBlock(queryClient);
      return true;
    },
    async refreshHomeData() {
      setIsRefreshing(true);
      await refreshHomeData(queryClient);
      setIsRefreshing(false);
    },
  };
}
