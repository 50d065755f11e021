/*
 * Loads story recommendations based on the user, page by page with a cursor and under the safety
 * filter.
 */
import type { SafetyFilter, StoryPage } from "@/features/content/pages";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getUserBasedStoryRecommendations = (params: CursorParams & SafetyFilter) =>
  ApiInstance.Tavio.get<StoryPage>("/story-recommendations/user-based", { params });
