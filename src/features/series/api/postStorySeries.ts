/*
 * Creates a series from the whole input and answers with its record.
 */
import type { StorySeries, StorySeriesInput } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postStorySeries = (body: StorySeriesInput) =>
  ApiInstance.Tavio.post<StorySeries>("/story-series", body);
