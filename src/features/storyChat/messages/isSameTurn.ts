import type { ChatMessage } from "@/features/storyRooms/records";

/** Two versions of one answer. Messages that belong to no turn are no versions of each other. */
export const isSameTurn = (a: ChatMessage, b: ChatMessage) =>
  a.parentTurnId !== undefined && a.parentTurnId === b.parentTurnId;
