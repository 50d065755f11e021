/*
 * Lists stories of followed creators by page number, with the safety filter sent along.
 */
import type { SafetyFilter, StoryPage } from "@/features/content/pages";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getFollowingCreatorStories = (params: SafetyFilter & { limit: number; page: number }) =>
  ApiInstance.Tavio.get<StoryPage>("/stories/me/following", { params });
