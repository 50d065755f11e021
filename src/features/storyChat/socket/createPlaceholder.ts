import type { Answer } from "@/features/chat/answers";
import type { ChatModel } from "@/features/chat/records";
import { EpisodeChatMessageRole } from "@/features/storyRooms/EpisodeChatMessageRole";
import type { ChatMessage } from "@/features/storyRooms/records";

/** Holds the place of an answer in the list while it is written. */
export const createPlaceholder = (
  chatId: string,
  { _id, pebbitModel }: ChatModel,
  { generateGroupId, prevParentTurnId }: Answer,
): ChatMessage => ({
  _id: generateGroupId,
  streamingId: generateGroupId,
  chatId,
  chatModelId: _id,
  pebbitModel,
  content: "",
  hasStreamed: true,
  isContinuallyGeneratable: false,
  isContinued: false,
  model: "",
  parentTurnId: prevParentTurnId,
  role: EpisodeChatMessageRole.ASSISTANT,
  situationImages: [],
  userId: "",
});
