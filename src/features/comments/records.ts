import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import type { RepresentativeBadge } from "@/features/userProfile/records";
import type { ImageSet } from "@/lib/ImageSet";

export type CommentTargetType = "stories" | "characters" | "feeds";

/** The card of a collected ending, attached to a comment. */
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
  /** The signed-in user wrote the comment. */
  isOwner: boolean;
  /** The writer is the author of the commented work or post. */
  isMaker: boolean;
  isChanged: boolean;
  isBlind?: boolean;
  /** Lists contain no "blocked" or "deleted" comments. */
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
  content?: string;
};

/** A comment as the components use it. */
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
  /** Empty when the writer has deleted the account. */
  writer: Partial<Omit<CommentWriter, "_id"> & { id: string }>;
};

export type CommentFeatures = {
  restrictUserCommenting?: boolean;
};

/** Properties of every event of a thread. */
export type CommentAnalyticsBaseProps = Record<string, string | undefined>;

export type CommentDraft = {
  content: string;
  endingCard?: CommentEndingCardAttachment;
  parentId?: string;
  supportPebbitQuantity?: number;
};

/** The actions of one thread. Failures show a toast, except those of `register`. */
export type CommentController = {
  getAnalyticsBaseProps: () => Promise<CommentAnalyticsBaseProps>;
  /** Whether the signed-in user is the author of the commented work or post. */
  getIsMine: () => Promise<boolean>;
  register: (draft: CommentDraft) => Promise<CommentDTO>;
  /** Null removes the attached ending card; undefined keeps it. */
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
