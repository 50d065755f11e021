/*
 * Reads the total from the first page of the person's own stories instead of counting loaded
 * items. The result is undefined until that page is there, which callers must tell apart from 0.
 */
import { myContentInfiniteQueries } from "@/features/myContent/queries";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";

/** How many stories the signed-in person has, whoever may see them. */
export function useOwnStoryCount(enabled: boolean): number | undefined {
  const { firstPage } = usePagedList(
    {
      ...myContentInfiniteQueries.getMyContents({
        sort: "createdAt.desc",
        type: CONTENT_CATEGORY.STORY,
        visibility: undefined,
      }),
      enabled,
    },
    ({ contents }) => contents,
  );
  return firstPage?.totalCount;
}
