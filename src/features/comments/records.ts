import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import type { RepresentativeBadge } from "@/features/userProfile/records";
import type { ImageSet } from "@/lib/ImageSet";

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

export type CommentReportType = "sexual" | "malicious" | "violence" | "wrong_information" | "etc";

export type CommentReport = {
  type: CommentReportType;
  /** In the reader's own words. */
  content?: string;
};

/** A comment as the views take it. */
export type CommentVM = Pick<
  CommentDTO,
  | "content"
  | "createdAt"
  | "updatedAt"
  | "endingCard"
  | "isLiked"
  | "isMaker"
  | "isOwner"
  | "likeCount"
  | "parentId"
  | "pinnedAt"
  | "replyCount"
  | "status"
  | "supportPebbitQuantity"
  | "supportMegaTalkQuantity"
> & {
  id: string;
  isBlind: boolean;
  isEdited: boolean;
  /** All absent when the writer is gone. */
  writer: Partial<Omit<CommentWriter, "_id"> & { id: string }>;
};

export type CommentFeatures = {
  /** Nobody may write here. */
  restrictUserCommenting?: boolean;
};

/** What goes with every event of a thread. */
export type CommentAnalyticsBaseProps = Record<string, string | undefined>;

export type CommentDraft = {
  content: string;
  endingCard?: CommentEndingCardAttachment;
  parentId?: string;
  supportPebbitQuantity?: number;
};

/** All that can be done in one thread. Failures show a toast, except those of `register`. */
export type CommentController = {
  getAnalyticsBaseProps: () => Promise<CommentAnalyticsBaseProps>;
  /** Whether the viewer made what the thread hangs on. */
  getIsMine: () => Promise<boolean>;
  register: (draft: CommentDraft) => Promise<CommentDTO>;
  /** Without `endingCard` the attached one stays, with null it goes. */
  updateContent: (
    commentId: string,
    content: string,
    endingCard?: CommentEndingCardAttachment | null,
  ) => Promise<void>;
  delete: (commentId: string, parentId?: string) => Promise<void>;
  pin: (commentId: string) => Promise<void>;
  unpin: (commentId: string) => Promise<void>;
  report: (commentId: string, report: CommentReport) => Promise<void>;
  like: (commentId: string) => Promise<void>;
  unlike: (commentId: string) => Promise<void>;
};
