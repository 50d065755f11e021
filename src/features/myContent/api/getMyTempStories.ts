/*
 * Requests story drafts with the given `limit`; the array comes wrapped under `tempStories`.
 */
import type { TempStory } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getMyTempStories = (params: { limit: number }) =>
  ApiInstance.Tavio.get<{ tempStories: TempStory[] }>("/temp-stories", { params });
