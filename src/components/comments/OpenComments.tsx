/*
 * Lists the texts of comments whose sending is still undecided, read live from the orders of this
 * thread and parent.
 */
import { Typo } from "@/components/common/design/Typo";
import { getCommentsPath } from "@/features/comments/api/commentPaths";
import { getCommentPlace } from "@/features/comments/commentOrders";
import type { CommentDraft } from "@/features/comments/records";
import { isOpen, useOrdersAt } from "@/services/http/orders";
import { useCommentStaticContext } from "./CommentStaticContext";

/** The reader's comments of which nobody knows yet whether they stand. */
export function OpenComments({ parentId }: { parentId?: string }) {
  // The same thread path and parentId must be used when an order is placed, or it won't be found
  // here.
  const place = getCommentPlace(getCommentsPath(useCommentStaticContext()), parentId);
  // An order still in state "new" is left out.
  const late = useOrdersAt(place).filter((order) => isOpen(order) && order.state !== "new");
  return late.map(({ writeKey, data }) => (
    <Typo
      key={writeKey}
      size="xs"
      fontColor="lineGray2"
      numberOfLines={2}
      mb={6}
      accessibilityLiveRegion="polite"
    >
      {`등록됐는지 확인하고 있어요: “${(data as CommentDraft).content}”`}
    </Typo>
  ));
}
