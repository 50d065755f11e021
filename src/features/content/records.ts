import type { CommentDTO } from "@/features/comments/records";
import type { ImageSet } from "@/lib/ImageSet";

export type ContentVisibility = "public" | "private" | "linkonly";

export type Creator = {
  nickname: string;
  isCertifiedCreator: boolean;
  profileId?: string;
  userId?: string;
  /** The author's user id. */
  zorliUid: string;
  isWithdrawn: boolean;
};

export type Genre = {
  _id: string;
  name: string;
  /** "fanfic" for fan fiction. */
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

/** Promotional badge. Cards show the first one. */
export type ContentBadge = { content: { type: "lottie" | "image"; url: string } };

/** Starting point of a story. New chats are created with its `baseSetId`. */
export type StartingSet = {
  _id: string;
  baseSetId: string;
  name: string;
  initialMessages: string[];
  playGuide?: string;
  /** Suggested first messages. */
  replySuggestions?: string[];
};

/** A published version that existing chats can update to. */
export type ContentUpdateInfo = { version: number; releaseNote?: string; releasedAt: string };

export type SeriesReference = { _id: string; name: string };

/** APIs and events also call a story "character". */
export type Story = {
  _id: string;
  name: string;
  simpleDescription: string;
  /** Markdown. */
  detailDescription?: string;
  profileImage: ImageSet;
  /** Preferred over `profileImage`. */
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
  /** Works with the status "blocked" or "deleted" can't be opened. */
  status: string;
  original: OriginalInfo;
  fanfic: FanficInfo;
  originContentTitle?: string;
  startingSets: StartingSet[];
  defaultStartingSetName?: string;
  badges?: ContentBadge[];
  /** Only in search and taste lists: the requested tags it matches. */
  matchedTagNames?: string[];
  series?: SeriesReference | null;
  /** The series this fan fiction belongs to. */
  fanficSeriesSection?: SeriesReference | null;
  /** Pinned comment, or the most liked one. */
  representativeComment?: CommentDTO | null;
  updateInfo?: ContentUpdateInfo;
  /** Only in recommendations for new users. */
  introduce?: string;
  paidMessageCount?: number;
  /** Only in lists of played stories: the latest chat. */
  messagedAt?: string;
  chatId?: string;
};

/** One-to-one chat character. Events call it "single_character". */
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

/** Either filters for adult works or excludes them. */
export type SafetyFilter = { isAdultOnly?: true; isSafetyOnly?: true };

export const VisibilityTypeName: Record<ContentVisibility, string> = {
  public: "공개",
  private: "비공개",
  linkonly: "링크공개",
};

export const visibilityMap = VisibilityTypeName;
