/*
 * Lists liked characters by cursor; the next cursor may be missing or null, so callers must handle
 * both.
 */
import type { CharacterPage } from "@/features/content/pages";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getLikedCharacters = (params: CursorParams) =>
  ApiInstance.Tavio.get<CharacterPage & { nextCursor?: string | null }>("/characters/me/liked", { params });
