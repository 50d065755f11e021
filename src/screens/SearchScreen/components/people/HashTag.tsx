/*
 * Searches tags for the query, page by page, and lists them through RowResults. The request is
 * enabled only while this tab is in front. Tags are told apart by their own text.
 */
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { RowResults } from "./RowResults";
import { TagItem } from "./TagItem";

type Props = ResultTabProps & { handlePressItem: (tag: string) => void; jumpTo?: (key: string) => void };

export function HashTag({ handlePressItem, jumpTo, ...props }: Props) {
  const { query, isActive } = props;
  const list = usePagedList(
    { ...homeInfiniteQueries.getTagSearchResults({ query }), enabled: isActive },
    ({ tags }) => tags,
    ({ tag }) => tag,
  );
  return (
    <RowResults
      {...props}
      list={list}
      type="tag"
      tabName="해시태그"
      getKey={({ tag }) => tag}
      renderRow={(item) => (
        <TagItem
          item={item}
          onPressItem={({ tag }) => {
            SearchScreenAnalytics.logPressTagItem({ query });
            // The tab changes before the tag is handed over. Without jumpTo the tag is still
            // handed over, but this component switches no tab.
            jumpTo?.("all");
            handlePressItem(tag);
          }}
        />
      )}
    />
  );
}
