import { useQuery } from "@tanstack/react-query";
import { endingHintQueryKeys } from "@/features/storyRooms/endingHintQueryKeys";

/** The newest hint at one of the room's endings. */
export function useGetLatestHint({ chatId, enabled = true }: { chatId: string; enabled?: boolean }) {
  const query = useQuery({
    ...endingHintQueryKeys.getLatestHint(chatId),
    enabled: chatId !== "" && enabled,
  });
  return { ...query, data: enabled ? (query.data ?? undefined) : undefined };
}
