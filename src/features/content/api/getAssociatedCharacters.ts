/*
 * Fetches the characters tied to a story; the list itself may be absent from the answer.
 */
import type { Character } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getAssociatedCharacters = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<{ characters?: Character[] }>(apiPath`/stories/${storyId}/associated-characters`);
