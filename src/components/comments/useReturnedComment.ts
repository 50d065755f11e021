import { useEffectEvent, useLayoutEffect, useRef } from "react";
import { getCommentsPath } from "@/features/comments/api/commentPaths";
import { getCommentPlace } from "@/features/comments/commentOrders";
import type { CommentDraft } from "@/features/comments/records";
import { forgetReturned, isOpen, useOrdersAt } from "@/services/http/orders";
import { useCommentStaticContext } from "./CommentStaticContext";

type Options = { parentId?: string; isFree: boolean; onReturn: (draft: CommentDraft) => void };

/**
 * Gives back what was refused after its writer had left it, one comment after the other, once the field is free. Answers
 * how to forget it, if there is one: whatever is posted from the field, or deleted there, replaces it.
 */
export function useReturnedComment({ parentId, isFree, onReturn }: Options) {
  const place = getCommentPlace(getCommentsPath(useCommentStaticContext()), parentId);
  const returned = useOrdersAt(place).find((order) => !isOpen(order));
  const shownKey = useRef<string>(undefined);
  const show = useEffectEvent(() => {
    if (!returned) return;
    shownKey.current = returned.writeKey;
    onReturn(returned.data as CommentDraft);
  });
  useLayoutEffect(() => {
    if (isFree && returned) show();
  }, [isFree, returned]);
  return () => {
    const key = shownKey.current;
    shownKey.current = undefined;
    if (key) forgetReturned(({ writeKey }) => writeKey === key);
    return key !== undefined;
  };
}
