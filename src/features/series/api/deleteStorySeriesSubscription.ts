/*
 * Ends the subscription to one series; the subscribe mutation copies the returned state and count
 * into the cached series.
 */
import type { StorySeriesSubscription } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteStorySeriesSubscription = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.delete<StorySeriesSubscription>(apiPath`/story-series/${seriesId}/subscription`);
