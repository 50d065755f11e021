import type { StorySeries, StorySeriesInput } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";
import type { Unanswered } from "@/services/http/sendOnce";

export const postStorySeries = (body: StorySeriesInput, unanswered?: Unanswered) =>
  createOnce<StorySeries>(ApiInstance.Tavio, "/story-series", body, unanswered);
