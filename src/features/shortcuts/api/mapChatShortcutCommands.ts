/*
 * Brings the server's answer for a chat into its final shape: a missing hub becomes an empty list,
 * and each hub item is remapped.
 */
import type { ChatShortcutCommands } from "@/features/shortcuts/records";
import { mapChatHubShortcutItem } from "./mapChatHubShortcutItem";

export type ChatShortcutCommandsAnswer = Omit<ChatShortcutCommands, "hub"> &
  Partial<Pick<ChatShortcutCommands, "hub">>;

export const mapChatShortcutCommands = ({
  hub = [],
  ...answer
}: ChatShortcutCommandsAnswer): ChatShortcutCommands => ({ ...answer, hub: hub.map(mapChatHubShortcutItem) });
