import type { SelectableStoryPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Body = CursorParams & { seriesId?: string; storyIds?: string[] };

/** The author's own works, with what each is to the series. */
export const postStorySeriesSelectableStories = (body: Body) =>
  ApiInstance.Tavio.post<SelectableStoryPage>("/story-series/me/selectable-stories", body);
