import { groupVersions } from "@/features/chat/messagePages";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { isSameTurn } from "@/features/storyChat/messages";
import type { ChatMessage } from "@/features/storyChat/records";

const standAlone = () => false;

/** The turns of a newest-first list: the versions of the newest answer stand together. */
export function groupRerollMessages(messages: ChatMessage[]): MessageGroup[] {
  const next = messages.findIndex(
    (message) => message.role === "user" || !isSameTurn(message, messages[0] ?? message),
  );
  // An opening in several parts is no choice between them.
  const versions = Math.max(next, 0);
  return [
    ...groupVersions(messages.slice(0, versions), isSameTurn),
    ...groupVersions(messages.slice(versions), standAlone),
  ];
}
