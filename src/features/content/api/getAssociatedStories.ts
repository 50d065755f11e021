/*
 * Fetches the stories tied to a character; the list may be absent from the answer.
 */
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getAssociatedStories = (characterId: string) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>(apiPath`/characters/${characterId}/associated-stories`);
