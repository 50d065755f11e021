/*
 * Fetches trending characters from the newbie endpoint and defines the parameters that the request
 * for stories reuses.
 */
import type { Character } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type TrendingParams = { target?: string; type: string };

export const getTrendingCharacterRecommendations = (params: TrendingParams) =>
  ApiInstance.Tavio.get<{ characters: Character[] }>("/character-recommendations/newbie", { params });
