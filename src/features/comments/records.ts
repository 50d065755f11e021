import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import type { ImageSet } from "@/features/content/records";
import type { RepresentativeBadge } from "@/features/userProfile/records";

/** What comments hang on. */
export type CommentTargetType = "stories" | "characters" | "feeds";

/** The card of a reached ending, attached to a comment. */
export type AttachedEndingCard = {
  endingCardId: string;
  epilogueId: string;
  isContentHidden: boolean;
  title: string;
  /** Absent when hidden. */
  content?: string;
  rarity?: EndingRarity;
  endingImageUrl?: string;
  blurredEndingImageUrl?: string;
  rarityImageUrl?: string;
  clearRankingImageUrl?: string;
  stats?: EndingStat[];
  endingCardCount: number;
};

export type CommentEndingCardAttachment = Pick<
  AttachedEndingCard,
  "endingCardId" | "epilogueId" | "isContentHidden"
>;

export type CommentWriter = {
  _id: string;
  nickname: string;
  profileImage?: ImageSet;
  badge?: Pick<RepresentativeBadge, "url" | "title" | "titleColors" | "rank"> | null;
  userId: string;
  zorliUid: string;
};

export type CommentDTO = {
  _id: string;
  content: string;
  createdAt: string;
  updatedAt: string;
  /** Empty on top-level comments. */
  parentId?: string;
  replyCount: number;
  likeCount: number;
  isLiked: boolean;
  /** The viewer wrote it. */
  isOwner: boolean;
  /** The writer made what the comment hangs on. */
  isMaker: boolean;
  isChanged: boolean;
  isBlind?: boolean;
  /** "blocked" and "deleted" are never listed. */
  status: string;
  pinnedAt?: string | null;
  supportPebbitQuantity?: number;
  supportMegaTalkQuantity?: number;
  endingCard?: AttachedEndingCard;
  writer?: CommentWriter;
};

export type CommentListPage = { comments: CommentDTO[]; nextCursor?: string | null };

export type CommentBlock = { isBlocked: boolean; endDate?: string; reason?: string };
