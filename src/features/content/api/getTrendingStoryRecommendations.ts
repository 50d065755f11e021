/*
 * Fetches trending stories from the newbie endpoint, with the parameters used for characters and a
 * safety filter on top.
 */
import type { SafetyFilter } from "@/features/content/pages";
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { TrendingParams } from "./getTrendingCharacterRecommendations";

export const getTrendingStoryRecommendations = (params: TrendingParams & SafetyFilter) =>
  ApiInstance.Tavio.get<{ stories: Story[] }>("/story-recommendations/newbie", { params });
