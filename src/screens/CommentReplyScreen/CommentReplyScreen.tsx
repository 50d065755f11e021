import { CommentList } from "@/components/comments/CommentList";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { mapCommentDTOtoVM } from "@/features/comments/mapCommentDTOtoVM";
import { useCommentReplies } from "@/features/comments/useCommentReplies";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import type { RedirectTarget } from "@/services/session/useRedirectUrlStore";

/** One comment with what was answered to it. */
export default function CommentReplyScreen() {
  const { params } = useRootRoute<"CommentReplyScreen">();
  const { targetType, targetId, commentId } = params;
  const { parentComment, replies, refetch, retry, ...list } = useCommentReplies({
    targetType,
    targetId,
    parentId: commentId,
  });
  const guestRedirect: RedirectTarget = { screen: "CommentReplyScreen", params };
  return (
    <KeyboardScreenLayout>
      <TopNavigation back title="답글" />
      <CommentList
        key={commentId}
        targetType={targetType}
        targetId={targetId}
        parentId={commentId}
        parentComment={parentComment ? mapCommentDTOtoVM(parentComment) : undefined}
        comments={replies.map(mapCommentDTOtoVM)}
        {...list}
        onRetry={retry}
        onRefresh={refetch}
        guestRedirect={guestRedirect}
        commentItemGuestRedirect={guestRedirect}
      />
    </KeyboardScreenLayout>
  );
}
