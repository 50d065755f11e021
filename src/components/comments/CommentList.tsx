import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useCommentAdapter } from "@/features/comments/createCommentController";
import type { CommentFeatures, CommentVM } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads";
import { CommentListBody, type CommentListBodyProps } from "./CommentListBody";
import { CommentProvider, type EndingSlots } from "./CommentProvider";
import { clearCommentRedirect, readCommentPrefill } from "./commentPrefill";
import { useScrollToComment } from "./useScrollToComment";

export type CommentListProps = Omit<CommentListBodyProps, "scroll"> &
  CommentTarget & {
    features?: CommentFeatures;
    /** Draw the endings that comments carry. */
    endings?: EndingSlots;
  };

const NO_FEATURES: CommentFeatures = {};
const isShown = ({ status }: CommentVM) => status !== "blocked" && status !== "deleted";

/**
 * The comments of a thread, or with `parentId` the replies of one, and the field to write more. It fills the rest of a
 * `KeyboardScreenLayout`, and asks by itself before the screen is left with something half-written.
 */
export function CommentList({
  targetType,
  targetId,
  features = NO_FEATURES,
  endings,
  ...body
}: CommentListProps) {
  const { parentId } = body;
  const controller = useCommentAdapter({ targetType, targetId });
  const comments = body.comments.filter(isShown);
  const scroll = useScrollToComment(comments);
  const [isMine, setMine] = useState(false);
  const [prefill] = useState(() => readCommentPrefill({ targetType, targetId, parentId }));
  const inputValueRef = useRef(prefill);

  useEffect(() => clearCommentRedirect({ targetType, targetId, parentId }), [targetType, targetId, parentId]);
  const askWhoseItIs = useEffectEvent(() => controller.getIsMine().then(setMine, () => {}));
  useEffect(() => void askWhoseItIs(), []);

  return (
    <CommentProvider
      targetType={targetType}
      targetId={targetId}
      controller={controller}
      features={features}
      endings={endings}
      inputValueRef={inputValueRef}
      isMine={isMine}
      onStartEditing={scroll.scrollToComment}
    >
      <CommentListBody {...body} comments={comments} scroll={scroll} />
    </CommentProvider>
  );
}
