/*
 * Marks the cached latest hint of one chat as stale, so that a mounted query refetches it.
 */
import type { QueryClient } from "@tanstack/react-query";
import { endingHintQueryKeys } from "@/features/storyRooms/endingHintQueryKeys";

export const invalidateLatestHint = ({ queryClient, chatId }: { queryClient: QueryClient; chatId: string }) =>
  queryClient.invalidateQueries({ queryKey: endingHintQueryKeys.getLatestHint(chatId).queryKey });
