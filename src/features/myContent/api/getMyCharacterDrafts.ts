/*
 * Requests character drafts with the given `limit`; the array comes wrapped under
 * `characterDrafts`.
 */
import type { CharacterDraft } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getMyCharacterDrafts = (params: { limit: number }) =>
  ApiInstance.Tavio.get<{ characterDrafts: CharacterDraft[] }>("/characters/drafts", { params });
