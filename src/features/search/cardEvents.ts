/*
 * Builds the analytics properties of cards in search results. The content type picks both the
 * names and ranks of an event and the route it takes: characters go straight to Analytics, the
 * rest through `logCard`. An impression is first handed to the caller's `addImpression`, then
 * logged under the same id. For series cards the properties are built here, and sending them is
 * left to the caller.
 */
import { getIsOwner, logCard } from "@/features/cards/cardEvents";
import type { StorySeriesSearchItem } from "@/features/series/records";
import { Analytics, deriveCharacterType, type EventProperties } from "@/services/analytics/Analytics";
import type { ContentSearchItem } from "./records";

type CardEventNames = {
  impEventName: string;
  clickEventName: string;
  featureName: string;
  setName: string;
  setRank: number;
  title: string;
};

/**
 * Set ranks are fixed per kind: 1 for stories, 2 for series (in `buildSearchSeriesCardEventProps`)
 * and 3 for characters.
 */
const STORY: CardEventNames = {
  impEventName: "imp_character_card",
  clickEventName: "click_character_card",
  featureName: "character",
  setName: "스토리",
  setRank: 1,
  title: "스토리",
};
const CHARACTER: CardEventNames = {
  impEventName: "imp_single_character_card",
  clickEventName: "click_single_character_card",
  featureName: "single_character",
  setName: "캐릭터",
  setRank: 3,
  title: "캐릭터",
};

/**
 * Everything but "character" gets the story names, including an undefined type.
 */
export const getSearchContentCardAnalyticsMeta = (type?: string): CardEventNames =>
  type === "character" ? CHARACTER : STORY;

/** Story events also go to our own event service. */
export function logContentEvent(type: string | undefined, event: string, properties: EventProperties) {
  // The same test as in `getSearchContentCardAnalyticsMeta`, so an item without a type gets story
  // names and the story route together. Change both or neither.
  if (type === "character") Analytics.logEvent(event, properties);
  else logCard(event, properties);
}

/**
 * A work without a creator counts as not owned, and `getIsOwner` is not asked.
 */
export const isOwnWork = ({ creator }: ContentSearchItem) => creator !== undefined && getIsOwner({ creator });

type Impression = {
  item: ContentSearchItem;
  /** Starts at 0. */
  index: number;
  impId: string;
  query: string;
  type: string;
  addImpression: (contentId: string, impId: string) => void;
  currentFilter?: string[];
  searchId?: string;
};

/** The impression id is reused when the card is pressed. */
export function logContentImpression(impression: Impression) {
  const { item, index, impId, query, type, addImpression, currentFilter, searchId } = impression;
  const { impEventName, featureName, setName, setRank, title } = getSearchContentCardAnalyticsMeta(type);
  // Stored under the search entry's `_id`, whereas the event reports `sourceId` as the character
  // id. Whoever looks the impression up must use `_id`.
  addImpression(item._id, impId);
  logContentEvent(type, impEventName, {
    character_genre: "",
    character_id: item.sourceId,
    character_name: item.name ?? "",
    character_type: deriveCharacterType(item),
    current_filter: currentFilter?.join(", "),
    feature_name: featureName,
    imp_id: impId,
    is_adult: item.isAdult ?? false,
    is_for_funnel: true,
    is_owner: isOwnWork(item),
    rank: index + 1,
    search_keyword: query,
    ...(searchId && { search_id: searchId }),
    service_detail: "search",
    set_name: setName,
    set_rank: setRank,
    set_type: "search",
    title,
  });
}

type SeriesCardContext = {
  card: StorySeriesSearchItem;
  currentFilter: string;
  impId?: string;
  /** Starts at 0. */
  index: number;
  query: string;
  searchId?: string;
};

/**
 * Ranks count from 1, so the card at index 4 is sent with rank 5. `search_id` is added only when
 * there is one, but `imp_id` stays in the object as undefined if no impression id was passed.
 */
export const buildSearchSeriesCardEventProps = (context: SeriesCardContext): EventProperties => ({
  character_count: context.card.storyCount,
  character_type: deriveCharacterType(context.card),
  character_user_nickname: context.card.creator.nickname,
  current_filter: context.currentFilter,
  feature_name: "character",
  imp_id: context.impId,
  is_for_funnel: false,
  is_owner: false,
  is_published: true,
  rank: context.index + 1,
  search_keyword: context.query,
  ...(context.searchId && { search_id: context.searchId }),
  series_id: context.card._id,
  series_name: context.card.name,
  service_detail: "search",
  set_name: "시리즈",
  set_rank: 2,
  set_type: "search",
});
