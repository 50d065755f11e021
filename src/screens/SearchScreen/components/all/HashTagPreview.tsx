/*
 * Lists tags found by a search under a header that opens the tag tab, and renders nothing when
 * there are none.
 */
import type { RefObject } from "react";
import type { ScrollView } from "react-native";
import type { TagSearchItem } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { TagItem } from "../people/TagItem";
import { RowSection } from "./RowSection";

type Props = {
  query: string;
  jumpTo?: (key: string) => void;
  handlePressItem: (tag: string) => void;
  /** The overview, which the tag's own results begin at the top of. */
  scrollRef: RefObject<ScrollView | null>;
  tags: TagSearchItem[];
  totalCount: number;
};

export function HashTagPreview({ query, jumpTo, handlePressItem, scrollRef, tags, totalCount }: Props) {
  if (tags.length === 0) return null;
  // The query is part of each key, so a new search mounts fresh items even for a tag that was
  // listed before.
  return (
    <RowSection title="해시태그" totalCount={totalCount} onPressAll={() => jumpTo?.("tag")}>
      {tags.map((item) => (
        <TagItem
          key={`${query}-${item.tag}`}
          item={item}
          onPressItem={({ tag }) => {
            // Logged with the query that led to the tag, the one this row was rendered with.
            SearchScreenAnalytics.logPressTagItem({ query });
            scrollRef.current?.scrollTo({ y: 0, animated: true });
            handlePressItem(tag);
          }}
        />
      ))}
    </RowSection>
  );
}
