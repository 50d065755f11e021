/*
 * Fetches the addon categories of one series in a single answer without a cursor, as an object
 * holding `categories`.
 */
import type { StorySeriesAddonCategory } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStorySeriesAddonCategories = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<{ categories: StorySeriesAddonCategory[] }>(
    apiPath`/story-series/${seriesId}/addons/categories`,
  );
