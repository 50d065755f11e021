/*
 * Defines the cache keys of all shortcut queries, most of them together with their fetcher. Hooks
 * spread an entry into `useQuery`, and `useShortcutMutation` invalidates by the same keys, so a
 * list reloads only if both sides build its key here. The two helpers at the end choose by the
 * kind of chat.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import {
  getChatShortcutCommands,
  getHubShortcutCommand,
  getMyShortcutCommands,
  getPartyChatShortcutCommands,
  getShortcutCommand,
} from "./api";
import type { HubShortcutSort } from "./api/getHubShortcutCommands";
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
  /** The hub's pages bring their own fetcher. */
  getHubShortcutCommands: ({ sort, keyword }: { sort: HubShortcutSort; keyword: string }) => ({
    queryKey: ["hub", sort, keyword],
  }),
});

export const getShortcutSourceId = (source: ShortcutSource) =>
  source.type === "chat" ? source.chatId : source.partyChatId;

/**
 * Has to give the key under which `useChatShortcutCommands` reads the same source, else a changed
 * list would stay stale.
 */
export const getShortcutCommandsQueryKeyBySource = (source: ShortcutSource) =>
  source.type === "chat"
    ? shortcutQueryKeys.getChatShortcutCommands(source.chatId).queryKey
    : shortcutQueryKeys.getPartyChatShortcutCommands(source.partyChatId).queryKey;
