/*
 * Shows one comment thread, with the parent comment, its replies and a modal for an ending card.
 * The route says what the thread belongs to and which comment is the parent. Replies come from a
 * query, are mapped to view models and go to `CommentList`; pressing an ending card there sets the
 * state that opens the modal.
 */
import { useState } from "react";
import { CommentList } from "@/components/comments/CommentList";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { commentEndings, EndingCardModal } from "@/components/endings/CommentEndings";
import { mapCommentDTOtoVM } from "@/features/comments/commentVM";
import type { AttachedEndingCard } from "@/features/comments/records";
import { useCommentReplies } from "@/features/comments/useThreadComments";
import { useGetStory } from "@/features/content/storyQueries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import type { RedirectTarget } from "@/services/session/guestStores";

/** A comment with its replies. */
export default function CommentReplyScreen() {
  const { params } = useRootRoute<"CommentReplyScreen">();
  const { targetType, targetId, commentId } = params;
  // `refetch` and `retry` are taken out because the list knows them as `onRefresh` and `onRetry`.
  // The remaining fields are spread onto it under their own names.
  const { parentComment, replies, refetch, retry, ...list } = useCommentReplies({
    targetType,
    targetId,
    parentId: commentId,
  });
  const isStoryComment = targetType === "stories";
  // Other targets have no story, so the id is left undefined for them. While the story of a story
  // comment is still unknown, `isAdult` below falls back to true, the stricter value; for other
  // targets it falls back to false.
  const { character: story } = useGetStory({ storyId: isStoryComment ? targetId : undefined });
  // Undefined means closed, and closing the modal sets it back.
  const [openEnding, setOpenEnding] = useState<AttachedEndingCard>();
  // Carries the current params, so a guest sent elsewhere can be brought back to this same thread.
  const guestRedirect: RedirectTarget = { screen: "CommentReplyScreen", params };
  return (
    <KeyboardScreenLayout>
      <TopNavigation back title="답글" />
      <CommentList
        key={commentId}
        targetType={targetType}
        targetId={targetId}
        endings={isStoryComment ? commentEndings : undefined}
        isAdult={story?.isAdult ?? isStoryComment}
        onPressEndingCard={setOpenEnding}
        parentId={commentId}
        parentComment={parentComment ? mapCommentDTOtoVM(parentComment) : undefined}
        comments={replies.map(mapCommentDTOtoVM)}
        {...list}
        onRetry={retry}
        onRefresh={refetch}
        guestRedirect={guestRedirect}
        commentItemGuestRedirect={guestRedirect}
      />
      <EndingCardModal endingCard={openEnding} onClose={() => setOpenEnding(undefined)} />
    </KeyboardScreenLayout>
  );
}
