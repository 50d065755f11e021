/*
 * Lists characters of followed creators, by page number instead of a cursor.
 */
import type { CharacterPage } from "@/features/content/pages";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getFollowingCreatorCharacters = (params: { limit: number; page: number }) =>
  ApiInstance.Tavio.get<CharacterPage>("/characters/me/following", { params });
