/*
 * Sets up one comment thread: drops blocked and deleted comments, gets the controller and the
 * scroll handling, and shares the controller and the input text through the provider around the
 * list body. The prefill is read during the first render, before the effect that clears the
 * redirect.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useCommentAdapter } from "@/features/comments/createCommentController";
import type { CommentFeatures, CommentVM } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads";
import { CommentListBody, type CommentListBodyProps } from "./CommentListBody";
import { CommentProvider, type EndingComponents } from "./CommentProvider";
import { clearCommentRedirect, readCommentPrefill } from "./commentPrefill";
import { useScrollToComment } from "./useScrollToComment";

export type CommentListProps = Omit<CommentListBodyProps, "scroll"> &
  CommentTarget & {
    features?: CommentFeatures;
    /** Without these, attached endings aren't shown. */
    endings?: EndingComponents;
  };

/**
 * One shared object, so that leaving out `features` doesn't pass a new value to the provider on
 * each render.
 */
const NO_FEATURES: CommentFeatures = {};
const isVisible = ({ status }: CommentVM) => status !== "blocked" && status !== "deleted";

/** A thread's comments, or with `parentId` the replies of one, and the text field. Place it in a `KeyboardScreenLayout`. */
export function CommentList({
  targetType,
  targetId,
  features = NO_FEATURES,
  endings,
  ...body
}: CommentListProps) {
  // Read without being taken out of `body`, since the list body needs it, too.
  const { parentId } = body;
  const controller = useCommentAdapter({ targetType, targetId });
  const comments = body.comments.filter(isVisible);
  const scroll = useScrollToComment(comments);
  const [isMine, setMine] = useState(false);
  const [prefill] = useState(() => readCommentPrefill({ targetType, targetId, parentId }));
  // A ref, so that storing a keystroke doesn't render the whole list again.
  const inputValueRef = useRef(prefill);

  useEffect(() => clearCommentRedirect({ targetType, targetId, parentId }), [targetType, targetId, parentId]);
  // A failure is ignored and leaves `isMine` false, the same value as while loading, so the gift
  // button stays visible.
  const loadIsMine = useEffectEvent(() => controller.getIsMine().then(setMine, () => {}));
  useEffect(() => void loadIsMine(), []);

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
