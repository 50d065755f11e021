/*
 * Turns a comment from the server into the shape that the app shows, and tells whether its writer
 * can be opened.
 */
import type { CommentDTO, CommentVM } from "./records";

export function mapCommentDTOtoVM(dto: CommentDTO): CommentVM {
  // The writer may be missing. The result still has a `writer` object, with undefined fields.
  const { writer } = dto;
  return {
    id: dto._id,
    content: dto.content,
    createdAt: dto.createdAt,
    updatedAt: dto.updatedAt,
    endingCard: dto.endingCard,
    isBlind: dto.isBlind ?? false,
    isEdited: dto.isChanged,
    isLiked: dto.isLiked,
    isMaker: dto.isMaker,
    isOwner: dto.isOwner,
    likeCount: dto.likeCount,
    parentId: dto.parentId,
    pinnedAt: dto.pinnedAt,
    replyCount: dto.replyCount,
    status: dto.status,
    supportPebbitQuantity: dto.supportPebbitQuantity,
    supportMegaTalkQuantity: dto.supportMegaTalkQuantity,
    writer: {
      id: writer?._id,
      badge: writer?.badge,
      nickname: writer?.nickname,
      profileImage: writer?.profileImage,
      userId: writer?.userId,
      zorliUid: writer?.zorliUid,
    },
  };
}

/**
 * The server's word "none" counts as no id.
 */
const isMissing = (id: string | undefined) => !id || id === "none";

/** Whether the writer has no profile to open. */
export const isAnonymousComment = (comment?: {
  /**
   * One missing id is enough: "u1" with "none" is anonymous, and so is no comment at all.
   */
  writer?: Partial<Pick<CommentVM["writer"], "zorliUid" | "userId">>;
}) => isMissing(comment?.writer?.zorliUid) || isMissing(comment?.writer?.userId);
