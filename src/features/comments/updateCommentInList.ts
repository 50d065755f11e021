/*
 * Patches one comment in paged query data without mutating it, so that React Query's subscribers
 * see a new object.
 */
import type { InfiniteData } from "@tanstack/react-query";
import type { CommentDTO, CommentListPage } from "./records";

type List = InfiniteData<CommentListPage>;

/** A cached list with one comment changed: the first with that id. */
export function updateCommentInList<Data extends List | undefined>(
  data: Data,
  commentId: string,
  patch: (comment: CommentDTO) => CommentDTO,
): Data {
  if (!data) return data;
  // Declared outside the page loop: an id that recurs on a later page stays unpatched.
  let isDone = false;
  const change = (comment: CommentDTO) => {
    if (isDone || comment._id !== commentId) return comment;
    isDone = true;
    return patch(comment);
  };
  return { ...data, pages: data.pages.map((page) => ({ ...page, comments: page.comments.map(change) })) };
}
