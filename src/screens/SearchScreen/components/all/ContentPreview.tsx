/*
 * Renders the story or character section of the overview. The type selects title, sort sheet, tab
 * key and card component; useContentCards supplies the handlers for presses and for cards that
 * were seen. Sort options travel two ways: into the sort sheet when it is opened, and into the
 * search store through an effect.
 */
import { useEffect } from "react";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import type { ContentSearchItem, SearchSortFilter } from "@/features/search/records";
import { useSearchStore } from "@/features/search/useSearchStore";
import { type ContentCategory, getContentCategoryLabel } from "@/lib/contentCategory";
import { useContentCards } from "../works/useContentCards";
import { useSortSheet } from "../works/useSortSheet";
import { CardSection } from "./CardSection";
import type { SectionProps } from "./SectionProps";

type Props = SectionProps & {
  contents: ContentSearchItem[];
  type: ContentCategory;
  totalCount: number;
  /**
   * Must keep its identity between renders while unchanged, as NO_SORTS in All does; the effect
   * below would otherwise write to the store after each render.
   */
  sortFilters: SearchSortFilter[];
};

/** The first stories or characters of a search. */
export function ContentPreview({ contents, type, totalCount, sortFilters, query, ...section }: Props) {
  const title = getContentCategoryLabel(type);
  const useGif = useGifImage();
  const storySize = useGetStoryImageSize({ horizontalScroll: true });
  const { imageWidth: imageLength } = useCharacterGridLayout({ horizontalScroll: true });
  const { currentSort, openSortSheet } = useSortSheet(type);
  // The name of the current sort goes along as a one-element list, so the handlers know which
  // order the cards were shown in.
  const { noteSeen, pressCard, pressCreator } = useContentCards({
    type,
    title,
    query,
    currentFilter: [currentSort.name],
    searchId: section.searchId,
  });
  // The tabs offer what the server has told here.
  useEffect(() => useSearchStore.getState().setSortFilters(sortFilters), [sortFilters]);

  // No cards means no header or button either. The return stands below the hooks since React needs
  // the same hooks in the same order on each render.
  if (contents.length === 0) return null;
  return (
    <CardSection
      {...section}
      tabKey={type}
      title={title}
      totalCount={totalCount}
      currentSort={currentSort}
      onPressSelectSort={() => openSortSheet(sortFilters)}
      cards={contents}
      renderCard={(content, index) =>
        type === "character" ? (
          <CharacterContentCard
            content={content}
            index={index}
            imageLength={imageLength}
            showTags
            useGif={useGif}
            onPress={pressCard}
            onPressCreator={pressCreator}
          />
        ) : (
          <ContentCard
            {...storySize}
            content={content}
            index={index}
            showTags
            useGif={useGif}
            onPress={pressCard}
          />
        )
      }
      onSeen={noteSeen}
    />
  );
}
