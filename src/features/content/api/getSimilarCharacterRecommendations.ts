/*
 * Fetches characters similar to a given one, up to a limit; the list may be absent.
 */
import type { Character } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getSimilarCharacterRecommendations = (params: { characterId: string; limit: number }) =>
  ApiInstance.Tavio.get<{ characters?: Character[] }>("/character-recommends/similar", { params });
