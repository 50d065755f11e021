/*
 * Publishes one series; the path says it all, so no body goes along.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postStorySeriesPublish = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.post(apiPath`/story-series/${seriesId}/publish`);
