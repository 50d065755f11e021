/*
 * Sends the requests for shortcuts and gives their answers typed records. Both kinds of chat list
 * pass through one mapper, which fills in a missing hub list and cuts hub items down to the fields
 * named there, without the prompt. A single shortcut of the user gets a null adminBlockedAt first
 * and the server's record spread over it, so a value from the server wins. The pin calls send no
 * wanted state: each one flips what the server holds, so sending one twice restores the old state.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type {
  ChatShortcutCommands,
  ShortcutCommand,
  ShortcutCommandFields,
  ShortcutReportType,
} from "./records";

/**
 * The new shortcut is private unless isPublic is passed. The answer is the stored record, whose
 * _id later calls need.
 */
export const createShortcutCommand = ({
  name,
  description,
  prompt,
  isPublic = false,
}: ShortcutCommandFields) =>
  ApiInstance.TavioGen.post<ShortcutCommand>("/shortcut-commands", { name, description, prompt, isPublic });

export const deleteShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.delete(apiPath`/shortcut-commands/${id}`);

/** Hub shortcuts in a chat's list are never pinned. */
const mapChatHubShortcutItem = ({
  _id,
  badge,
  description,
  importCount,
  isOwn,
  name,
  nickname,
  profileImage,
}: ShortcutCommand): ShortcutCommand => ({
  _id,
  badge,
  description,
  importCount,
  isOwn,
  name,
  nickname,
  profileImage,
  isPinned: false,
  sourceType: "HUB",
});

/**
 * The server's answer, in which hub may be absent; after mapping it is always there.
 */
type ChatShortcutCommandsAnswer = Omit<ChatShortcutCommands, "hub"> &
  Partial<Pick<ChatShortcutCommands, "hub">>;

/**
 * Everything but hub passes through untouched. The default stands in for an undefined hub only, so
 * callers can loop over the result without a check.
 */
const mapChatShortcutCommands = ({
  hub = [],
  ...answer
}: ChatShortcutCommandsAnswer): ChatShortcutCommands => ({ ...answer, hub: hub.map(mapChatHubShortcutItem) });

/** The shortcuts available in a story chat. */
export const getChatShortcutCommands = async ({ chatId }: { chatId: string }) =>
  mapChatShortcutCommands(
    await ApiInstance.TavioGen.get<ChatShortcutCommandsAnswer>(apiPath`/shortcut-commands/chats/${chatId}`),
  );

/**
 * Looks in the hub, whereas getShortcutCommand looks in the user's own list; an installed copy has
 * a different id from its hub shortcut.
 */
export const getHubShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.get<ShortcutCommand>(apiPath`/shortcut-commands/hub/${id}`);

export type HubShortcutSort = "POPULAR" | "LATEST";

type Params = { sort: HubShortcutSort; keyword?: string; cursor?: string; limit?: number };
/**
 * The cursor of the next page goes back in as Params.cursor; it is null or absent when no page
 * follows.
 */
type Answer = { list: ShortcutCommand[]; nextCursor?: string | null; totalCount: number };

/**
 * An empty keyword is left out of the query altogether, so the search then runs by sort and page
 * alone.
 */
export const getHubShortcutCommands = ({ keyword, ...params }: Params) =>
  ApiInstance.TavioGen.get<Answer>("/shortcut-commands/hub/search", {
    params: keyword ? { ...params, keyword } : params,
  });

export const getMyShortcutCommands = () =>
  ApiInstance.TavioGen.get<{ items: ShortcutCommand[] }>("/shortcut-commands/me");

/** The shortcuts available in a party chat. */
export const getPartyChatShortcutCommands = async ({ partyChatId }: { partyChatId: string }) =>
  mapChatShortcutCommands(
    await ApiInstance.TavioGen.get<ChatShortcutCommandsAnswer>(
      apiPath`/shortcut-commands/party-chats/${partyChatId}`,
    ),
  );

/** One of the user's shortcuts, with its prompt. */
export const getShortcutCommand = async ({ id }: { id: string }) => ({
  adminBlockedAt: null,
  ...(await ApiInstance.TavioGen.get<ShortcutCommand>(apiPath`/shortcut-commands/me/${id}`)),
});

/** Adds a hub shortcut to the user's list. */
export const installShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.post(apiPath`/shortcut-commands/hub/${id}/import`);

/** Toggles the pin in the user's list. */
export const patchShortcutCommandPinned = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/pinned`);

/**
 * Takes the id of the hub shortcut, not that of an installed copy.
 */
export const reportShortcutCommand = ({ id, reportType }: { id: string; reportType: ShortcutReportType }) =>
  ApiInstance.TavioGen.post(apiPath`/shortcut-commands/hub/${id}/report`, { reportType });

/** Toggles the pin in one story chat. */
export const toggleChatShortcutPinned = ({ id, chatId }: { id: string; chatId: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/chats/${chatId}/pinned`);

/** Toggles the pin in one party chat. */
export const togglePartyChatShortcutPinned = ({ id, partyChatId }: { id: string; partyChatId: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/party-chats/${partyChatId}/pinned`);

/**
 * Sends all four fields on each save. Leaving out isPublic sends false, so a caller that edits a
 * public shortcut must pass true to keep it public.
 */
export const updateShortcutCommand = ({
  id,
  name,
  description,
  prompt,
  isPublic = false,
}: ShortcutCommandFields & { id: string }) =>
  ApiInstance.TavioGen.put(apiPath`/shortcut-commands/${id}`, { name, description, prompt, isPublic });
