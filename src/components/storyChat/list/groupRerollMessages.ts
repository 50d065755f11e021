import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { isSameTurn } from "@/features/storyChat/messages/isSameTurn";
import type { ChatMessage } from "@/features/storyChat/records";

/** A message's own group stays the same object, so that its row doesn't redraw when others change. */
const groups = new WeakMap<ChatMessage, MessageGroup>();
function getOwnGroup(message: ChatMessage): MessageGroup {
  const group = groups.get(message) ?? [message];
  groups.set(message, group);
  return group;
}

/** The turns of a newest-first list: the versions of the newest answer stand together. */
export function groupRerollMessages(messages: ChatMessage[]): MessageGroup[] {
  const [newest] = messages;
  if (!newest) return [];
  const next = messages.findIndex((message) => message.role === "user" || !isSameTurn(message, newest));
  // An opening in several parts is no choice between them.
  const versions = Math.max(next, 0);
  const rest = messages.slice(versions).map(getOwnGroup);
  return versions > 1 ? [messages.slice(0, versions), ...rest] : messages.map(getOwnGroup);
}
