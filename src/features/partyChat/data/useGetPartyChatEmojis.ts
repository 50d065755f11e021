/*
 * Reads the emojis, with an empty list until they are there.
 */
import { useQuery } from "@tanstack/react-query";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import type { PartyChatEmoji } from "@/features/partyChat/records";

/**
 * One shared array, so the fallback keeps its identity between renders.
 */
const NONE: PartyChatEmoji[] = [];

export function useGetPartyChatEmojis() {
  const { data } = useQuery(partyChatQueryKeys.getPartyChatEmojis);
  return { emojis: data?.emojis ?? NONE };
}
