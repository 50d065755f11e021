import type { ContentSortKey } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Body = { sort: ContentSortKey; storyIds: string[] };

/** The order that these stories take by themselves. */
export const postStorySeriesStoriesSort = (body: Body) =>
  ApiInstance.Tavio.post<{ stories?: { _id: string }[] }>("/story-series/stories/sort", body);
