import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { type ChatShortcutCommandsAnswer, mapChatShortcutCommands } from "./mapChatShortcutCommands";

/** The shortcuts on offer in a story chat. */
export const getChatShortcutCommands = async ({ chatId }: { chatId: string }) =>
  mapChatShortcutCommands(
    await ApiInstance.TavioGen.get<ChatShortcutCommandsAnswer>(apiPath`/shortcut-commands/chats/${chatId}`),
  );
