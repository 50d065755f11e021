import { EpisodeChatMessageRole } from "@/features/storyRooms/EpisodeChatMessageRole";
import type { ChatMessage } from "@/features/storyRooms/records";

/** Without a message the story goes on: by a new turn, or by more of an answer that allows it. */
export const shouldAutoPlay = (lastMessage: ChatMessage | undefined) =>
  lastMessage !== undefined &&
  (lastMessage.role === EpisodeChatMessageRole.USER || !lastMessage.isContinuallyGeneratable);
