import { getTagLabels } from "@/components/content/cards/ContentCard";
import { getSearchContentCardAnalyticsMeta, logContentImpression } from "@/features/search/cardEvents";
import type { ContentSearchItem } from "@/features/search/records";
import { usePressContentInfo } from "@/features/search/usePressContentInfo";
import type { ContentCategory } from "@/lib/contentCategory";
import { useImpressionTracker } from "@/services/analytics/impressions";

type Options = {
  type: ContentCategory;
  /** The list's name, which the opened page is told. */
  title: string;
  query: string;
  currentFilter: string[];
  searchId?: string;
};

const SET_TYPE = "search";

/** What a list of found works does with its cards. A press carries the impression with which a card was seen. */
export function useContentCards({ type, title, query, currentFilter, searchId }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  const { onPressCard, onPressCreator } = usePressContentInfo({ searchId, serviceDetail: "search" });
  return {
    noteSeen: (item: ContentSearchItem, index: number, impId: string) =>
      logContentImpression({ item, index, impId, query, type, addImpression, currentFilter, searchId }),
    pressCard: (content: ContentSearchItem, index: number) =>
      onPressCard(content, {
        index,
        impId: getImpId(content._id),
        setType: SET_TYPE,
        setName: title,
        setTag: type === "story" && content.tags?.length ? getTagLabels(content.tags) : undefined,
        currentFilter,
        setRank: getSearchContentCardAnalyticsMeta(type).setRank,
      }),
    pressCreator: (content: ContentSearchItem) => onPressCreator(content, SET_TYPE),
  };
}
