/*
 * Prepares the sections that stand above a character grid, together with the handlers and list
 * props the tab views need. `useCharacterHomeSections` creates one set of press handlers, has
 * `useSectionsAbove` work out the sections and their numbers, and maps each result to an element.
 * Each element picks a recent chat row or a card row by layout and type, inside a `SectionFrame`.
 * Card rows then wrap the shared handlers with their own impression tracking.
 */
import { StyleSheet, View } from "react-native";
import {
  type CharacterCardHandlers,
  ListedCharacterCard,
  useCharacterCardImpressions,
} from "@/components/character/cards/ListedCharacterCard";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { CardRow } from "@/components/home/sections/HorizontalListSection";
import { RecentChatListSection } from "@/components/home/sections/RecentChatListSection";
import { Header, SectionFrame } from "@/components/home/sections/SectionFrame";
import { useSectionsAbove } from "@/components/home/tabs/useSectionsAbove";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { usePressCharacterInfo } from "@/features/cards/characterCards";
import type { Character } from "@/features/content/records";
import type { AnyHomeSection, CharacterHomeSection } from "@/features/home/records";
import { openExternal } from "@/services/links/openExternal";

/**
 * Only `title` is required besides the card handlers. `isLoading` takes precedence over `data`,
 * and missing or empty data hides the whole row, header included.
 */
type HorizontalListSectionProps = CharacterCardHandlers & {
  title: string;
  tags?: string[];
  data?: Character[];
  currentFilter?: string[];
  setType?: string;
  /** Position among the page's card sections. */
  setRank?: number;
  isLoading?: boolean;
  isVisible?: boolean;
  hasMore?: boolean;
  showRanking?: boolean;
  filterName?: string;
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

const styles = StyleSheet.create({ section: { marginTop: 24, gap: 8 } });

/** Horizontal row of character cards. */
function HorizontalListSection({
  title,
  tags,
  data,
  currentFilter,
  setType,
  setRank = 1,
  isLoading = false,
  isVisible = false,
  hasMore,
  showRanking,
  filterName,
  onPressCard,
  onPressCreator,
  onPressTag,
  onPressMore,
}: HorizontalListSectionProps) {
  // The hooks here run before the early returns below, since React needs the same hooks on each
  // render, even when the row goes from loading to filled or empty. The sizes serve both the
  // skeleton and the cards, so the row keeps its card size when data arrives.
  const { imageWidth, imageHeight } = useCharacterGridLayout({ horizontalScroll: true });
  // Holds the hook's result, a plain value for the cards, despite a name that reads like a hook.
  const useGif = useGifImage();
  // Gives the row's identity to its events: title, tags, set type, filter and rank. The returned
  // `pressCard` and `pressCreator` are what the cards must use; passing the raw handlers to them
  // would bypass this hook.
  const { logImpression, pressCard, pressCreator } = useCharacterCardImpressions({
    context: { setName: title, setTag: tags, setType, currentFilter, setRank },
    properties: { feature_name: "single_character", filter_name: filterName },
    onPressCard,
    onPressCreator,
  });

  if (isLoading) {
    return <HomeHorizontalSkeleton section={title} imageWidth={imageWidth} imageHeight={imageHeight} />;
  }
  // An empty row disappears entirely instead of leaving a title over nothing.
  if (!Array.isArray(data) || data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Header title={title} tags={tags} hasMore={hasMore} onPressTag={onPressTag} onPressMore={onPressMore} />
      <CardRow
        title={title}
        works={data}
        isVisible={isVisible}
        renderCard={(character, index) => (
          <ListedCharacterCard
            character={character}
            imageLength={imageWidth}
            index={index}
            showRanking={showRanking}
            useGif={useGif}
            onPressCard={pressCard}
            onPressCreator={pressCreator}
          />
        )}
        onCardImpression={logImpression}
      />
    </View>
  );
}

/**
 * `isVisible` and `setRank` vary by section, while `filterName` and `handlers` are the same for
 * the whole page.
 */
type SectionProps = {
  filterName: string;
  section: CharacterHomeSection;
  isVisible: boolean;
  /** Position among the page's card sections. */
  setRank?: number;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  handlers: ReturnType<typeof usePressCharacterInfo>;
};

/**
 * Runs inside the renderer's own render as an ordinary function, so hooks don't belong here.
 * Checking the layout and then the type also narrows the section, which gives each branch its own
 * kind of `items`.
 */
function renderSection({ section, filterName, isVisible, setRank, handlers }: SectionProps) {
  if (section.layout !== "Carousel") return null;
  // Recent chats are checked apart from character cards because they hold chat rooms, with their
  // own press and impression handlers. They take no `setRank`, in line with
  // `isCharacterCardSection`, which leaves them out of the numbering.
  if (section.type === "RecentChatCarousel") {
    return (
      <RecentChatListSection
        title={section.title}
        defaultTitle="최근 대화한 캐릭터"
        chatList={section.items}
        trackingEnable={isVisible}
        onPressChatRoom={handlers.onPressChatRoom}
        onItemImpression={handlers.onRecentChatImpression}
      />
    );
  }
  if (section.type !== "CharacterCarousel") return null;
  // The constant lets TypeScript keep the presence check inside the closure. A section without
  // `getMore` passes no press handler for more.
  const { getMore } = section;
  return (
    <HorizontalListSection
      title={section.title ?? ""}
      data={section.items}
      tags={section.tags}
      setType={section.setType ?? ""}
      setRank={setRank}
      isVisible={isVisible}
      showRanking={section.showIndex}
      filterName={filterName}
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
      onPressTag={handlers.onPressHeaderTag}
      onPressMore={getMore && (() => void openExternal(getMore.appPath ?? ""))}
    />
  );
}

/** Renders a section by its layout and type. Unknown ones are skipped. */
const CharacterHomeBFFSectionRenderer = (props: SectionProps) => (
  <SectionFrame {...props} featureName="single_character">
    {renderSection(props)}
  </SectionFrame>
);

/** Sections with character cards. Analytics events number them. */
const isCharacterCardSection = ({ layout, type }: AnyHomeSection) =>
  layout === "Carousel" && type === "CharacterCarousel";

/** Sections above the grid. */
export function useCharacterHomeSections(sections: CharacterHomeSection[], filterName: string) {
  // Created once per page and returned as well, so the tab views can give the same handlers to the
  // grid.
  const handlers = usePressCharacterInfo({ filterName });
  // The predicate decides which sections are numbered: a "CharacterCarousel" in a "Carousel"
  // layout counts, a "RecentChatCarousel" does not. `gridRank` is what the tab views pass on as
  // the grid's `setRank`.
  const { above, gridRank, listProps } = useSectionsAbove(sections, isCharacterCardSection);
  // The elements are keyed by section id, so a section keeps its state when its position changes;
  // ids must therefore be unique within a page. `hasSections` counts what is above the grid, even
  // if a section of an unsupported kind draws nothing.
  return {
    handlers,
    gridRank,
    hasSections: above.length > 0,
    listProps,
    SectionElements: above.map((props) => (
      <CharacterHomeBFFSectionRenderer
        key={props.section._id}
        {...props}
        filterName={filterName}
        handlers={handlers}
      />
    )),
  };
}
