import type { CharacterChatMessage } from "@/features/characterChat/records";
import { uuid } from "@/lib/uuid";

type Options = Pick<CharacterChatMessage, "chatId" | "parentMessageId" | "streamingId"> & {
  content?: string;
};

/** Holds the place of an answer in the list while it is written; without a parent it opens a turn of its own. */
export const createStreamingMessage = ({
  chatId,
  content = "",
  parentMessageId = uuid(),
  streamingId,
}: Options): CharacterChatMessage => ({ chatId, content, parentMessageId, streamingId, role: "streaming" });
