import type { Character } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getFollowingCreatorCharacters = (params: { limit: number; page: number }) =>
  ApiInstance.Tavio.get<{ characters: Character[] }>("/characters/me/following", { params });
