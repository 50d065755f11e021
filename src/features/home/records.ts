import type { Character, Story } from "@/features/content/records";

/** A genre chip of a home; its name marks special genres. */
export type GenreNavigation = { index: number; name: string; pageId: string; hasHeroBannerSection: boolean };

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

/** What a section holds. */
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

/** A list that the reader can choose, by name. */
export type HomeSectionQuery = { name: string; resourceUrl: string; shouldSaveLocally?: boolean };

export type RankingFilterOption = {
  key: string;
  name: string;
  isDefault?: boolean;
  shouldSaveLocally?: boolean;
  /** Goes into the list's address while the option is chosen. */
  param?: Record<string, string | number | boolean>;
};

export type HomeSectionResource = {
  resourcePath: string;
  /** The options by filter key, in the order of the dropdowns. */
  property?: Record<string, RankingFilterOption[]>;
};

export type HomeTaste = { tagNames?: string[]; matchedCount?: number };

type SectionBase = {
  _id: string;
  title?: string;
  setType?: string;
  tags?: string[];
  getMore?: { appPath: string };
  recoId?: string;
  modelName?: string;
  // A page ends with its grid, which may be of any kind.
  resource?: HomeSectionResource;
  sortList?: HomeSectionQuery[];
  defaultSort?: HomeSectionQuery;
  defaultFilter?: HomeSectionQuery;
  filters?: HomeSectionQuery[];
  metadata?: { taste?: HomeTaste };
};

type Section<Layout extends HomeLayout, Type extends HomeType, Content = unknown> = SectionBase & {
  layout: Layout;
  type: Type;
} & Content;

/** A part of a home page; what it holds goes by layout and type. The character home has works and chats of its own. */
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

/** The sections of each home. */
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
  /** Gives the banner the portrait look. */
  portraitImageUrl?: string;
  tags?: string[];
  appLink?: string;
  /** The work that it promotes. */
  contentSourceId?: string;
};

export type HeadLineNotice = { _id?: string; title: string; url?: { app?: string } };

/** A tile that leads to the works with one tag. */
export type ContentTag = { _id: string; name: string; imageUrl: string };

export type RecentStoryChat = {
  _id: string;
  story: Pick<Story, "_id" | "name" | "isAdult" | "portraitImage"> & Partial<Pick<Story, "profileImage">>;
};

export type RecentCharacterChat = {
  _id: string;
  character: Pick<Character, "_id" | "name" | "profileImage"> & { isAdult?: boolean };
};

/** An event announced as a sheet over the home. */
export type HomeEventModal = {
  _id: string;
  name: string;
  mobileWebImageUrl: string;
  linkOptions?: { webviewLink?: string; internalLink?: string; externalLink?: string } | null;
};

/** An order that the list of originals offers: a field and a direction, as in "likeCount.desc". */
export type OriginalSortFilter = { name: string; sort: string; isDefault: boolean };
