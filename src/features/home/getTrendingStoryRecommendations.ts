import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { TrendingParams } from "./getTrendingCharacterRecommendations";
import type { SafetyFilter } from "./pages";

export const getTrendingStoryRecommendations = (params: TrendingParams & SafetyFilter) =>
  ApiInstance.Tavio.get<{ stories: Story[] }>("/story-recommendations/newbie", { params });
