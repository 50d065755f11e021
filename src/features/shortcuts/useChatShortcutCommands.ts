/*
 * Loads the shortcuts of one chat, whichever of the two kinds it is. Both queries are set up in
 * each render, because hooks can't be called conditionally, but at most one is enabled.
 */
import { useQuery } from "@tanstack/react-query";
import type { ShortcutSource } from "./records";
import { shortcutQueryKeys } from "./shortcutQueryKeys";

/** The shortcuts on offer in a chat. */
export function useChatShortcutCommands(source: ShortcutSource, { enabled = true } = {}) {
  const isStoryChat = source.type === "chat";
  const ofStoryChat = useQuery({
    ...shortcutQueryKeys.getChatShortcutCommands(isStoryChat ? source.chatId : ""),
    enabled: enabled && isStoryChat,
  });
  const ofPartyChat = useQuery({
    ...shortcutQueryKeys.getPartyChatShortcutCommands(isStoryChat ? "" : source.partyChatId),
    enabled: enabled && !isStoryChat,
  });
  return isStoryChat ? ofStoryChat : ofPartyChat;
}
