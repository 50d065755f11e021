/*
 * Defines the keys and loaders of the shortcut queries and the hooks that read them through React
 * Query. A source is either a story chat or a party chat, and its type decides which key, loader
 * and result are used. The key helper takes its keys from the same definitions as the hooks, so
 * both refer to the same cache entries.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import {
  getChatShortcutCommands,
  getHubShortcutCommand,
  getMyShortcutCommands,
  getPartyChatShortcutCommands,
  getShortcutCommand,
  type HubShortcutSort,
} from "./api";
import type { ShortcutSource } from "./records";

export const shortcutQueryKeys = createQueryKeys("@shortcut", {
  getChatShortcutCommands: (chatId: string) => ({
    queryKey: ["chats", chatId],
    queryFn: () => getChatShortcutCommands({ chatId }),
  }),
  getPartyChatShortcutCommands: (partyChatId: string) => ({
    queryKey: ["party-chats", partyChatId],
    queryFn: () => getPartyChatShortcutCommands({ partyChatId }),
  }),
  getMyShortcutCommands: { queryKey: ["me"], queryFn: getMyShortcutCommands },
  getShortcutCommand: (id: string) => ({
    queryKey: ["detail", id],
    queryFn: () => getShortcutCommand({ id }),
  }),
  getHubShortcutCommand: (id: string) => ({
    queryKey: ["hub-detail", id],
    queryFn: () => getHubShortcutCommand({ id }),
  }),
  /** Without `queryFn`: the hub's screen loads it in pages. */
  getHubShortcutCommands: ({ sort, keyword }: { sort: HubShortcutSort; keyword: string }) => ({
    queryKey: ["hub", sort, keyword],
  }),
});

export const getShortcutSourceId = (source: ShortcutSource) =>
  source.type === "chat" ? source.chatId : source.partyChatId;

export const getShortcutCommandsQueryKeyBySource = (source: ShortcutSource) =>
  source.type === "chat"
    ? shortcutQueryKeys.getChatShortcutCommands(source.chatId).queryKey
    : shortcutQueryKeys.getPartyChatShortcutCommands(source.partyChatId).queryKey;

/** The shortcuts available in a chat. */
export function useChatShortcutCommands(source: ShortcutSource, { enabled = true } = {}) {
  // Both queries are called on each render, because React needs hooks in a constant order. The one
  // that doesn't fit the source gets an empty id and is disabled, so it doesn't fetch by itself.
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

/** A hub shortcut, with its prompt. */
export const useHubShortcutCommand = (id: string) =>
  useQuery({
    ...shortcutQueryKeys.getHubShortcutCommand(id),
    enabled: id !== "",
    refetchOnMount: "always",
  });
