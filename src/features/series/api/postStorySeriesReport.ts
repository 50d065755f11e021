/*
 * Reports one series: its id is taken out for the path, and the rest forms the body.
 */
import type { StorySeriesReport } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postStorySeriesReport = ({ seriesId, ...body }: StorySeriesReport) =>
  ApiInstance.Tavio.post(apiPath`/story-series/${seriesId}/report`, body);
