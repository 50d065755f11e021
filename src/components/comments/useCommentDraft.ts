import { useLayoutEffect, useState } from "react";
import { getCommentsPath } from "@/features/comments/api/commentPaths";
import { getCommentPlace } from "@/features/comments/commentOrders";
import type { CommentDraft } from "@/features/comments/records";
import { changeReturned, forgetReturned, isOpen, takeReturned, useOrdersAt } from "@/services/http/orders";
import { useCommentStaticContext } from "./CommentStaticContext";

const EMPTY: CommentDraft = { content: "" };

/**
 * The one comment that a field holds: what is being written there, or what was refused after its writer had left it,
 * once they have taken it up again. That one stays with the orders until it is posted or deleted. So no other field
 * holds it as well, and it is still offered when they leave.
 */
export function useCommentDraft(parentId?: string) {
  const { inputValueRef, targetType, targetId } = useCommentStaticContext();
  const orders = useOrdersAt(getCommentPlace(getCommentsPath({ targetType, targetId }), parentId));
  const [written, write] = useState<CommentDraft>({ content: inputValueRef.current });
  const [takenKey, setTakenKey] = useState<string>();
  // Once its answer is late, the field is free.
  const taken = orders.find(
    ({ writeKey, state }) => writeKey === takenKey && (state === "returned" || state === "new"),
  );
  const draft = taken ? (taken.data as CommentDraft) : written;

  useLayoutEffect(() => {
    inputValueRef.current = draft.content;
  }, [inputValueRef, draft.content]);

  function clear() {
    forgetReturned(({ writeKey }) => writeKey === takenKey);
    setTakenKey(undefined);
    write(EMPTY);
  }
  return {
    draft,
    takenKey: taken?.writeKey,
    isWritten: written.content !== "",
    returned: orders.filter((order) => !isOpen(order) && order !== taken),
    /** Nothing would be replaced or mixed with what is taken up. */
    isFree: written.content === "" && !written.supportPebbitQuantity && !written.endingCard,
    take: (writeKey: string) => setTakenKey(takeReturned(writeKey)),
    change(part: Partial<CommentDraft>) {
      if (!taken) write((before) => ({ ...before, ...part }));
      // What came back with the words goes with them.
      else if (part.content === "") clear();
      else changeReturned(taken.writeKey, part);
    },
    clear,
  };
}
