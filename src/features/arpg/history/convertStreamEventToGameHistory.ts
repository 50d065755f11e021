/*
 * Turns the data of a stream event into a history entry, marked with isSocketEvent, or gives
 * undefined when there is no data.
 */
import type { ARPGGameHistory, ARPGStreamEvent } from "@/features/arpg/records/history";

export function convertStreamEventToGameHistory({
  event: { data },
  gameId,
}: {
  event: ARPGStreamEvent;
  gameId: string;
}): ARPGGameHistory | undefined {
  if (!data) return undefined;
  // Read once, so createdAt and updatedAt are equal.
  const now = new Date().toISOString();
  const { historyId, characterCardId, turnId, role, status, content } = data;
  return {
    _id: historyId,
    characterCardId,
    gameId,
    turnId,
    role,
    status,
    content,
    isSocketEvent: true,
    returnByDeathNumber: 0,
    profileId: "",
    userId: "",
    createdAt: now,
    updatedAt: now,
  };
}
