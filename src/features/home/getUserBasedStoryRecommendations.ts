import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import type { SafetyFilter, StoryPage } from "./pages";

export const getUserBasedStoryRecommendations = (params: CursorParams & SafetyFilter) =>
  ApiInstance.Tavio.get<StoryPage>("/story-recommendations/user-based", { params });
