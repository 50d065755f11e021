import type { QueryClient } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { useTogglesStore } from "@/services/flags/useTogglesStore";

/** Asks anew for all that an answer's price depends on, but for the room's own settings. */
export function reloadPrices(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatModelV3._def });
  void useTogglesStore.getState().reload();
}
