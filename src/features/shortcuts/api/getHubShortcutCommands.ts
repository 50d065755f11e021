/*
 * Searches the hub for shortcuts, sorted by popularity or by date, and gives one page with the
 * total count.
 */
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type HubShortcutSort = "POPULAR" | "LATEST";

type Params = { sort: HubShortcutSort; keyword?: string; cursor?: string; limit?: number };
/**
 * Pass nextCursor back as cursor for the following page.
 */
type Answer = { list: ShortcutCommand[]; nextCursor?: string | null; totalCount: number };

/** One page of the public hub. */
export const getHubShortcutCommands = ({ keyword, ...params }: Params) =>
  ApiInstance.TavioGen.get<Answer>("/shortcut-commands/hub/search", {
    params: keyword ? { ...params, keyword } : params,
  });
