/*
 * Fetches the share link of one series, wrapped in an object as `shareUrl`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStorySeriesShareUrl = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/story-series/${seriesId}/share-url`);
