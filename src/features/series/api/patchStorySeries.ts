/*
 * Changes one series: `seriesId` is taken out for the path, and the remaining fields form the
 * body.
 */
import type { StorySeries, StorySeriesPatch } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchStorySeries = ({ seriesId, ...body }: StorySeriesPatch) =>
  ApiInstance.Tavio.patch<StorySeries>(apiPath`/story-series/${seriesId}`, body);
