/*
 * Reads the stories recommended to newcomers; the list may be absent.
 */
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getOnboardingRecommendations = () =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>("/stories/recommendations/newbie");
