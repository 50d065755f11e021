/*
 * Runs the paged query for one user's series and takes the `storySeries` array out of a page. An
 * empty `userId` keeps it disabled, whatever `enabled` says.
 */
import { usePagedList } from "@/services/query/usePagedList";
import type { ContentSortKey } from "./records";
import { storySeriesInfiniteQueries } from "./storySeriesInfiniteQueries";

type Options = { userId: string; enabled?: boolean; sort?: ContentSortKey };

/** The series that somebody has made. */
export const useInfiniteUserStorySeries = ({ userId, enabled = true, sort }: Options) =>
  usePagedList(
    { ...storySeriesInfiniteQueries.getUserStorySeries({ sort, userId }), enabled: enabled && userId !== "" },
    ({ storySeries }) => storySeries,
  );
