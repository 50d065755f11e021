/*
 * Subscribes to one series and answers with the same type as unsubscribing, so callers can treat
 * both alike.
 */
import type { StorySeriesSubscription } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postStorySeriesSubscription = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.post<StorySeriesSubscription>(apiPath`/story-series/${seriesId}/subscription`);
