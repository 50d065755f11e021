import type { StorySeries, StorySeriesInput } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";

export const postStorySeries = (body: StorySeriesInput) =>
  createOnce<StorySeries>(ApiInstance.Tavio, "/story-series", body);
