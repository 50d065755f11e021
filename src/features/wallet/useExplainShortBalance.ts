import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "./refreshBalances";
import { useIapStore } from "./useIapStore";

/** Says that there are too few pebbits for something, and offers more. */
export function useExplainShortBalance() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return () => {
    toast({ title: "페빗가 부족합니다." });
    void refreshBalances(queryClient);
    useIapStore.getState().showIapSheet();
  };
}
