import type { QueryClient } from "@tanstack/react-query";
import { chatModelQueryKeys } from "@/features/chat/chatModelQueryKeys";
import { useTogglesStore } from "@/services/flags/useTogglesStore";

/** Asks anew for all that an answer's price depends on, but for the room's own settings. */
export function reloadPrices(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: chatModelQueryKeys.getChatModelV3._def });
  void useTogglesStore.getState().reload();
}
