/*
 * Describes what a home shows: genre chips, the sections of a page and the items inside them.
 * HomeSection is a union that narrows by layout and type together, and CharacterHomeSection reuses
 * it with characters and their chats in place of stories. HomeSections maps the name of a home to
 * its section type, so that code generic over the home can look it up.
 */
import type { Character, Story } from "@/features/content/records";

export type GenreNavigation = { index: number; name: string; pageId: string; hasHeroBannerSection: boolean };

/**
 * The object gives the values at run time, the type of the same name their union. A layout added
 * here also needs a member in HomeSection before a section can carry it.
 */
export const HomeLayout = {
  HeroBanner: "HeroBanner",
  LandingBanner: "LandingBanner",
  UserBasedRecommendation: "UserBasedRecommendation",
  Carousel: "Carousel",
  List: "List",
  FilterList: "FilterList",
  InfoBar: "InfoBar",
} as const;
export type HomeLayout = keyof typeof HomeLayout;

/**
 * Not every type goes with every layout: HomeSection lists the pairs that type-check, for example
 * LandingBanner with WelcomeMission alone.
 */
export const HomeType = {
  WelcomeMission: "WelcomeMission",
  HeadLineAnnouncement: "HeadLineAnnouncement",
  CharacterCarousel: "CharacterCarousel",
  RecentChatCarousel: "RecentChatCarousel",
  RecommendationCarousel: "RecommendationCarousel",
  TagCarousel: "TagCarousel",
  CharacterRanking: "CharacterRanking",
} as const;
export type HomeType = keyof typeof HomeType;

/** A sort or filter option with the URL of its list. */
export type HomeSectionQuery = { name: string; resourceUrl: string; shouldSaveLocally?: boolean };

export type RankingFilterOption = {
  key: string;
  name: string;
  isDefault?: boolean;
  shouldSaveLocally?: boolean;
  /** Query params of the list URL. */
  param?: Record<string, string | number | boolean>;
};

export type HomeSectionResource = {
  resourcePath: string;
  /** Options by filter key, in display order. */
  property?: Record<string, RankingFilterOption[]>;
};

export type HomeTaste = { tagNames?: string[]; matchedCount?: number };

/**
 * Fields that a section can have whatever its layout. Only _id is required, so the others need a
 * check even after the union has been narrowed.
 */
type SectionBase = {
  _id: string;
  title?: string;
  setType?: string;
  tags?: string[];
  getMore?: { appPath: string };
  recoId?: string;
  modelName?: string;
  // The last section of a page is a grid and can have any layout.
  resource?: HomeSectionResource;
  sortList?: HomeSectionQuery[];
  defaultSort?: HomeSectionQuery;
  defaultFilter?: HomeSectionQuery;
  filters?: HomeSectionQuery[];
  metadata?: { taste?: HomeTaste };
};

/**
 * Intersects the shared fields with a layout, a type and the content. Content defaults to unknown,
 * which adds nothing to an intersection, so such a section has no items field.
 */
type Section<Layout extends HomeLayout, Type extends HomeType, Content = unknown> = SectionBase & {
  layout: Layout;
  type: Type;
} & Content;

/** Layout and type determine the content. The character home has its own works and chats. */
export type HomeSection<Work = Story, Chat = RecentStoryChat> =
  | Section<"HeroBanner", HomeType, { items?: HeroBanner[] }>
  | Section<"InfoBar", "HeadLineAnnouncement", { items?: HeadLineNotice[] }>
  | Section<"LandingBanner", "WelcomeMission">
  | Section<"Carousel", "CharacterCarousel", { items?: Work[]; showIndex?: boolean }>
  | Section<"Carousel", "RecentChatCarousel", { items?: Chat[] }>
  | Section<"Carousel", "TagCarousel", { items?: ContentTag[] }>
  | Section<"Carousel", "CharacterRanking" | "RecommendationCarousel">
  | Section<"List" | "FilterList" | "UserBasedRecommendation", HomeType>;

export type CharacterHomeSection = HomeSection<Character, RecentCharacterChat>;
export type AnyHomeSection = HomeSection | CharacterHomeSection;

export type HomeSections = { story: HomeSection; character: CharacterHomeSection };

export type HeroBannerType =
  | "CharacterRecommend"
  | "SingleCharacterRecommend"
  | "Tavio"
  | "Event"
  | "Notice"
  | "Collaboration"
  | "Update";

export type HeroBanner = {
  _id: string;
  type: HeroBannerType;
  title: string;
  description: string;
  imageUrl: string;
  /** Shown in front of the blurred `imageUrl`. */
  portraitImageUrl?: string;
  tags?: string[];
  appLink?: string;
  /** Id of the promoted work. */
  contentSourceId?: string;
};

/**
 * Unlike a HeroBanner, a notice may come without an _id, so code that needs one must handle its
 * absence.
 */
export type HeadLineNotice = { _id?: string; title: string; url?: { app?: string } };

export type ContentTag = { _id: string; name: string; imageUrl: string };

/**
 * Holds just the picked fields of the story; of these, profileImage may be missing.
 */
export type RecentStoryChat = {
  _id: string;
  story: Pick<Story, "_id" | "name" | "isAdult" | "portraitImage"> & Partial<Pick<Story, "profileImage">>;
};

/**
 * Here isAdult may be missing, so undefined has to be handled apart from false where the
 * difference matters.
 */
export type RecentCharacterChat = {
  _id: string;
  character: Pick<Character, "_id" | "name" | "profileImage"> & { isAdult?: boolean };
};

/**
 * linkOptions can be absent, null or an object with none of its links, so having the object
 * doesn't mean that there is somewhere to go.
 */
export type HomeEventModal = {
  _id: string;
  name: string;
  mobileWebImageUrl: string;
  linkOptions?: { webviewLink?: string; internalLink?: string; externalLink?: string } | null;
};

/** `sort` is a field and a direction, for example "likeCount.desc". */
export type OriginalSortFilter = { name: string; sort: string; isDefault: boolean };
