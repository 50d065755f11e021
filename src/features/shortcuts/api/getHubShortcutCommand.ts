/*
 * Reads one shortcut from the hub by its hub id, not from the reader's own list.
 */
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getHubShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.get<ShortcutCommand>(apiPath`/shortcut-commands/hub/${id}`);
