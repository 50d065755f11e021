import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { type ChatShortcutCommandsAnswer, mapChatShortcutCommands } from "./mapChatShortcutCommands";

/** The shortcuts on offer in a party chat. */
export const getPartyChatShortcutCommands = async ({ partyChatId }: { partyChatId: string }) =>
  mapChatShortcutCommands(
    await ApiInstance.TavioGen.get<ChatShortcutCommandsAnswer>(
      apiPath`/shortcut-commands/party-chats/${partyChatId}`,
    ),
  );
