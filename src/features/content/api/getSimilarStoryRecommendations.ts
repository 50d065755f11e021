/*
 * Fetches stories similar to a given one; the list may be absent from the answer.
 */
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getSimilarStoryRecommendations = (params: { storyId: string; limit: number; target?: string }) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>("/story-recommendations/similar", { params });
