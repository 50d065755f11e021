import type { CommentDTO } from "@/features/comments/records";
import type { ImageSet } from "@/lib/ImageSet";

export type ContentVisibility = "public" | "private" | "linkonly";

export type Creator = {
  nickname: string;
  isCertifiedCreator: boolean;
  profileId?: string;
  userId?: string;
  /** Opens the author's profile, and tells whose work it is. */
  zorliUid: string;
  isWithdrawn: boolean;
};

export type Genre = {
  _id: string;
  name: string;
  /** "fanfic" marks second-creation works. */
  type?: string;
  imageUrl?: string;
};

export type OriginalInfo = {
  isOriginal: boolean;
  canSubmit?: boolean;
  isBlocked?: boolean;
  isEditBlocked?: boolean;
  submissionId?: string;
  submissionStatus?: "reviewing" | "completed";
  isFanficEnabled?: boolean;
};

export type FanficInfo = { isFanfic: boolean; consentedAt?: string; sourceSeriesId?: string };

/** A promotional badge; cards draw the first one. */
export type ContentBadge = { content: { type: "lottie" | "image"; url: string } };

/** One of a story's starting settings. A chat is opened with its `baseSetId`. */
export type StartingSet = {
  _id: string;
  baseSetId: string;
  name: string;
  initialMessages: string[];
  /** How to play, in the creator's words. */
  playGuide?: string;
  /** First messages that a reader may send. */
  replySuggestions?: string[];
};

/** A release of a work that chats may move to. */
export type ContentUpdateInfo = { version: number; releaseNote?: string; releasedAt: string };

export type SeriesReference = { _id: string; name: string };

/** In older names of the services and of events a story is called "character". */
export type Story = {
  _id: string;
  name: string;
  simpleDescription: string;
  /** Markdown, for the story's page. */
  detailDescription?: string;
  profileImage: ImageSet;
  /** Preferred for covers when present. */
  portraitImage?: ImageSet;
  creator: Creator;
  userId: string;
  zorliUid: string;
  genre: Genre;
  target: { name: string };
  chatType: { name: string };
  categories: { name: string }[];
  promptTemplate: { name: string };
  tags: string[];
  isAdult: boolean;
  hasImage: boolean;
  imageCount: number;
  likeCount: number;
  commentCount: number;
  totalMessageCount: number;
  endingCount: number;
  isLiked: boolean;
  isDisliked: boolean;
  isCommentBlocked: boolean;
  visibility: ContentVisibility;
  /** "blocked" and "deleted" make it unavailable. */
  status: string;
  original: OriginalInfo;
  fanfic: FanficInfo;
  originContentTitle?: string;
  startingSets: StartingSet[];
  defaultStartingSetName?: string;
  badges?: ContentBadge[];
  /** In lists of search and taste: the asked-for tags that it matched. */
  matchedTagNames?: string[];
  /** The series that it belongs to. */
  series?: SeriesReference | null;
  /** The series whose fan fiction it is. */
  fanficSeriesSection?: SeriesReference | null;
  /** The pinned comment, else the most liked one. */
  representativeComment?: CommentDTO | null;
  updateInfo?: ContentUpdateInfo;
  /** Recommended to newcomers with a line of its own. */
  introduce?: string;
  paidMessageCount?: number;
  /** In lists of played stories: the latest room. */
  messagedAt?: string;
  chatId?: string;
};

/** A single character for one-to-one chat; in older event names "single_character". */
export type Character = {
  _id: string;
  name: string;
  simpleDescription: string;
  profileImage?: ImageSet;
  creator: Creator;
  tags?: string[];
  genre?: Genre;
  target?: "female" | "male";
  imageCount: number;
  likeCount: number;
  commentCount: number;
  totalMessageCount: number;
  isLiked: boolean;
  isDisliked: boolean;
  isCommentBlocked: boolean;
  isMyContent: boolean;
  visibility: ContentVisibility;
  status: string;
  originContentTitle?: string;
  initialMessages?: { role: string; content: string }[];
  playGuide?: string;
  original?: OriginalInfo;
  badges?: ContentBadge[];
  representativeComment?: CommentDTO | null;
  updateInfo?: ContentUpdateInfo;
};

export type StoryPage = { stories?: Story[]; nextCursor?: string | null };
export type CharacterPage = { characters?: Character[]; nextCursor?: string | null };

/** Adult works only, or none of them. */
export type SafetyFilter = { isAdultOnly?: true; isSafetyOnly?: true };

/** Who may see a work, in short. */
export const VisibilityTypeName: Record<ContentVisibility, string> = {
  public: "공개",
  private: "비공개",
  linkonly: "링크공개",
};

/** The labels on covers. */
export const visibilityMap = VisibilityTypeName;
