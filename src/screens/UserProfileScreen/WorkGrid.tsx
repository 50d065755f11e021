/*
 * Lays out a profile's works as a grid of cards and ties each card's impression to a later press.
 * The two exported lists choose the column layout and the card, and WorkGrid does the rest through
 * ProfileCardGrid. An impression is logged and its id stored under the work's _id; a press looks
 * that id up and hands it to onPressCard. The handler from usePressProfileWork fits that prop: it
 * logs the click with the same id and then navigates.
 */
import type { ReactElement } from "react";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { HOME_VERTICAL_SEPARATOR_HEIGHT } from "@/components/common/layouts/measures";
import type { GridColumns } from "@/components/content/CardGrid";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { VerticalCardListSkeleton } from "@/components/story/CardSkeletons";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { useStoryGridLayout } from "@/components/story/storyLayout";
import { logCard } from "@/features/cards/cardEvents";
import type { ContentSearchItem } from "@/features/search/records";
import { uuid } from "@/lib/uuid";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ProfileCardGrid } from "./ProfileCardGrid";

type WorkListProps = {
  /** The list's name in events. */
  title: string;
  isMyProfile: boolean;
  screenName: string;
  currentFilter: string[];
  contents: ContentSearchItem[];
  header: ReactElement;
  empty?: ReactElement;
  isLoading: boolean;
  isFetching: boolean;
  failure?: "all" | "next";
  retry: () => void;
  fetchNextPage: () => void;
  /**
   * The index counts from 0. impId is undefined when no impression is stored for the card.
   */
  onPressCard: (work: ContentSearchItem, index: number, impId?: string) => void;
};

type UserProfileCardListOptions = {
  title: string;
  isMyProfile: boolean;
  screenName: string;
  currentFilter: string[];
};

/**
 * Sent with the events and also passed on to the opened screen, so both sides name the source
 * alike.
 */
const SET_TYPE = "user_profile";

function useUserProfileCardList({
  title,
  isMyProfile,
  screenName,
  currentFilter,
}: UserProfileCardListOptions) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    useGif: useGifImage(),
    getImpId,
    // The rank counts from 1, so the card at index 0 is logged as rank 1. Several filters become
    // one string: "a" and "b" are sent as "a, b".
    logImpression(work: ContentSearchItem, index: number, impId: string) {
      logCard("imp_character_card", {
        character_id: work.sourceId,
        character_name: work.name,
        character_type: deriveCharacterType(work),
        current_filter: currentFilter.join(", "),
        feature_name: work.type === "character" ? "single_character" : "character",
        imp_id: impId,
        is_adult: work.isAdult,
        is_for_funnel: true,
        is_owner: isMyProfile,
        rank: index + 1,
        screen_name: screenName,
        service_detail: "home",
        set_name: title,
        set_rank: 1,
        set_type: SET_TYPE,
        title,
      });
      // Stored under _id, not sourceId. The lookup on press uses the same key; if the two
      // differed, the press would count as unseen and log another impression.
      addImpression(work._id, impId);
    },
  };
}

type Card = {
  content: ContentSearchItem;
  index: number;
  isVertical: true;
  useGif: boolean;
  onPress: (work: ContentSearchItem, index: number) => void;
};
type Props = WorkListProps & { columns: GridColumns; renderCard: (card: Card) => ReactElement };

/**
 * The rest props carry the header, the empty view, the loading and failure state and the paging
 * callbacks to the grid untouched. They are spread first, so the props named after them win.
 */
function WorkGrid({
  title,
  isMyProfile,
  screenName,
  currentFilter,
  contents,
  columns,
  renderCard,
  onPressCard,
  ...list
}: Props) {
  const { useGif, getImpId, logImpression } = useUserProfileCardList({
    title,
    isMyProfile,
    screenName,
    currentFilter,
  });
  return (
    <ProfileCardGrid
      {...list}
      works={contents}
      columns={columns}
      renderCard={(content, index) =>
        renderCard({
          content,
          index,
          isVertical: true,
          useGif,
          // Looked up at press time because the impression is recorded after the card has
          // rendered. An id read during rendering could still be undefined.
          onPress: (work, position) => onPressCard(work, position, getImpId(work._id)),
        })
      }
      onCardImpression={logImpression}
      skeleton={<VerticalCardListSkeleton {...columns} />}
      rowGap={HOME_VERTICAL_SEPARATOR_HEIGHT}
    />
  );
}

export function UserProfileCharacterCardList(props: WorkListProps) {
  // One layout result sizes the grid, the skeleton and the card image, so cards take the place of
  // their skeletons without a jump in width.
  const columns = useCharacterGridLayout();
  return (
    <WorkGrid
      {...props}
      columns={columns}
      renderCard={(card) => <CharacterContentCard {...card} imageLength={columns.imageWidth} />}
    />
  );
}

/**
 * Differs from the character list in its layout hook and in passing the image's width and height
 * separately. The creator is hidden on these cards.
 */
export function UserProfileStoryCardList(props: WorkListProps) {
  const columns = useStoryGridLayout();
  const { imageWidth, imageHeight } = columns;
  return (
    <WorkGrid
      {...props}
      columns={columns}
      renderCard={(card) => (
        <ContentCard {...card} imageWidth={imageWidth} imageHeight={imageHeight} showCreatorInfo={false} />
      )}
    />
  );
}

type PressProfileWorkOptions = {
  /**
   * Already a single string here, unlike the array the lists take; it is sent as it is.
   */
  currentFilter: string;
  filterName: string;
  isMyProfile: boolean;
  screenName: string;
};

/** Opens a work of a profile. Logs an impression first if the card had none. */
export function usePressProfileWork({
  currentFilter,
  filterName,
  isMyProfile,
  screenName,
}: PressProfileWorkOptions) {
  const navigation = useRootNavigation();
  return function pressWork(work: ContentSearchItem, index: number, seenImpId?: string) {
    const { type, sourceId, name = "" } = work;
    // One id joins the impression, the click and the opened screen's funnelId. A card with a
    // stored id reuses it; otherwise a fresh one is made and used in all three places.
    const impId = seenImpId ?? uuid();
    const properties = {
      character_id: sourceId,
      character_name: name,
      character_type: deriveCharacterType(work),
      current_filter: currentFilter,
      feature_name: type === "character" ? "single_character" : "character",
      filter_name: filterName,
      imp_id: impId,
      is_adult: work.isAdult ?? false,
      is_for_funnel: true,
      is_owner: isMyProfile,
      rank: index + 1,
      screen_name: screenName,
      service_detail: "home",
      setType: SET_TYPE,
      set_rank: 1,
    };
    // Has to come before the click, so that no click is logged without an impression of the same
    // imp_id.
    if (!seenImpId) logCard("imp_character_card", properties);
    if (type === "story") logCard("click_character_card", properties);
    else Analytics.logEvent("click_single_character_card", properties);
    // The events are already sent by now; a work without a sourceId is counted but opens nothing.
    if (!sourceId) return;
    const params = {
      characterId: sourceId,
      filterName,
      funnelId: impId,
      setName: name,
      setType: SET_TYPE,
    };
    // The two checks are separate on purpose of type: a work that is neither a story nor a
    // character opens no screen.
    if (type === "story") navigation.push("StoryInfoScreen", params);
    if (type === "character") navigation.push("CharacterInfoScreen", params);
  };
}
