import type { ChatMessage } from "@/features/storyRooms/records";

/** The story's turns by their ids: other versions of an answer are no further ones. */
export const getTurns = (messages: ChatMessage[]) => [
  ...new Set(messages.filter(({ role }) => role === "assistant").map(({ parentTurnId }) => parentTurnId)),
];
