/*
 * Carries out the actions of a comment thread: each sends its request, then brings the query cache
 * in line. Most wait for the server before touching the cache, and a reload then replaces the
 * local estimate with the server's data. `useCommentAdapter` supplies what the controller needs
 * from React and keeps one controller for as long as the target stays the same.
 */
import { type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/balance";
import { createToggleQueue } from "@/lib/async";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { createPaidRequest } from "@/services/http/retry";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { createCommentCache } from "./createCommentCache";
import type { CommentController, CommentDTO, CommentEndingCardAttachment } from "./records";
import { type CommentTarget, getCommentThread } from "./threads";

const getCommentsPath = ({ targetType, targetId }: CommentTarget) =>
  apiPath`/${targetType}/${targetId}/comments`;

const getCommentPath = (target: CommentTarget, commentId: string) =>
  getCommentsPath(target) + apiPath`/${commentId}`;

/** Drops the properties that only the app uses. */
const toAttachment = ({
  endingCardId,
  epilogueId,
  isContentHidden,
}: CommentEndingCardAttachment): CommentEndingCardAttachment => ({
  endingCardId,
  epilogueId,
  isContentHidden,
});

/**
 * Passed in because the factory is no hook and can't fetch them itself.
 */
type Dependencies = {
  queryClient: QueryClient;
  toast: (options: { title: string }) => void;
  handleError: (error: unknown) => void;
};

/**
 * Kept at module level, so controllers of the same thread share one queue.
 */
const toggleLike = createToggleQueue();

/**
 * Safe to repeat: liking a comment with 5 likes gives 6, and liking it again changes nothing.
 */
const setLiked = (isLiked: boolean) => (comment: CommentDTO) =>
  comment.isLiked === isLiked
    ? comment
    : { ...comment, isLiked, likeCount: comment.likeCount + (isLiked ? 1 : -1) };

/**
 * Stops at zero, as the cached count may already be behind the deletion.
 */
const changeReplyCount = (change: number) => (comment: CommentDTO) => ({
  ...comment,
  replyCount: Math.max(0, comment.replyCount + change),
});

function createCommentController(
  target: CommentTarget,
  { queryClient, toast, handleError }: Dependencies,
): CommentController {
  const thread = getCommentThread(target);
  const cache = createCommentCache(queryClient, thread);
  // Made once for each controller and not inside `register`, so that a second attempt reaches the
  // same instance.
  const sendPaid = createPaidRequest();
  // Uses the cached record if there is one and fetches it otherwise.
  const getRecord = () => thread.getRecord((query) => queryClient.ensureQueryData(query));
  const getPath = (commentId: string, action = "") => getCommentPath(target, commentId) + action;

  // Shows the error and throws it again, so the steps after an awaited request are skipped when it
  // fails.
  async function withErrorToast<Answer>(request: Promise<Answer>): Promise<Answer> {
    try {
      return await request;
    } catch (error) {
      handleError(error);
      throw error;
    }
  }

  // The comment's path identifies the toggle. `send` and `show` take the state as an argument, so
  // neither relies on the value of this one call.
  const setLike = (commentId: string, isLiked: boolean) =>
    toggleLike(getPath(commentId), isLiked, {
      send: (isOn) =>
        withErrorToast<unknown>(
          isOn
            ? ApiInstance.Tavio.post(getPath(commentId, "/like"))
            : ApiInstance.Tavio.delete(getPath(commentId, "/like")),
        ),
      show: (isOn) => cache.patch(commentId, setLiked(isOn)),
    });

  async function pinComment(commentId: string) {
    await withErrorToast(ApiInstance.Tavio.post(getPath(commentId, "/pin")));
    void cache.reload();
  }

  return {
    async getAnalyticsBaseProps() {
      // Read before the await, since the user may have moved to another screen by the time the
      // record is loaded.
      const screen_name = navigationRef.getCurrentRoute()?.name;
      const { analytics } = await getRecord();
      return { ...analytics, screen_name };
    },
    async getIsMine() {
      const { currentUser } = useCurrentUserStore.getState();
      // Signed out, this is false without loading the record.
      return currentUser !== null && (await getRecord()).authorUid === currentUser.zorliUid;
    },
    async register({ endingCard, parentId, ...draft }) {
      // Optional parts are left out rather than sent as undefined, and an ending card is cut down
      // to the properties the server gets.
      const body = {
        ...draft,
        ...(endingCard && { endingCard: toAttachment(endingCard) }),
        ...(parentId && { parentId }),
      };
      // Stays undefined when sending fails, which the `finally` block uses to skip the adding.
      let comment: CommentDTO | undefined;
      try {
        // Not wrapped in `withErrorToast`: a failure goes to the caller, with no toast from this
        // method.
        comment = await sendPaid(body, (options) =>
          ApiInstance.Tavio.post<CommentDTO>(getCommentsPath(target), body, options),
        );
        cache.count(1);
        if (parentId) cache.patch(parentId, changeReplyCount(1));
        return comment;
      } finally {
        // Runs after a failure too, because the comment may have been written although its answer
        // was lost. The comment is added after the reload, as refetched lists would overwrite an
        // earlier addition.
        void cache.reload().then(() => comment && cache.add(comment));
        // Also after a failure, since the gift may have been paid.
        if (draft.supportPebbitQuantity) void refreshBalances(queryClient);
      }
    },
    // An undefined `endingCard` is left out of the request, null is sent as null, and a card is
    // trimmed first.
    async updateContent(commentId, content, endingCard) {
      await withErrorToast(
        ApiInstance.Tavio.patch(getPath(commentId), {
          content,
          ...(endingCard !== undefined && { endingCard: endingCard && toAttachment(endingCard) }),
        }),
      );
      // Changes just the text and the edited mark; a changed card arrives with the reload.
      cache.patch(commentId, (comment) => ({ ...comment, content, isChanged: true }));
      void cache.reload();
    },
    async delete(commentId, parentId) {
      await withErrorToast(ApiInstance.Tavio.delete(getPath(commentId)));
      toast({ title: "댓글을 삭제했어요" });
      // Reached only once the server has deleted the comment. With 3 comments the count drops to
      // 2, and a reply also lowers its parent's reply count.
      cache.remove(commentId);
      cache.count(-1);
      if (parentId) cache.patch(parentId, changeReplyCount(-1));
      void cache.reload(commentId);
    },
    async pin(commentId) {
      const pinned = cache.getPinned();
      // Pins at once if the cache knows no pinned comment or this one is pinned already. Otherwise
      // the user confirms first, and the returned promise doesn't wait for that.
      if (!pinned || pinned._id === commentId) return pinComment(commentId);
      void Dialog.show({
        title: "해당 댓글을 고정하시겠어요?",
        description: "기존에 고정된 댓글은 고정이 해제돼요",
        primaryActionLabel: "고정하기",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: () => pinComment(commentId),
      });
    },
    async unpin(commentId) {
      await withErrorToast(ApiInstance.Tavio.delete(getPath(commentId, "/pin")));
      // Nothing is patched locally here, so the pin disappears when the reload arrives.
      void cache.reload();
    },
    async report(commentId, report) {
      await withErrorToast(ApiInstance.Tavio.post(getPath(commentId, "/report"), report));
      toast({ title: "신고가 접수되었어요" });
    },
    like: (commentId) => setLike(commentId, true),
    unlike: (commentId) => setLike(commentId, false),
  };
}

/** The actions of a comment thread. */
export function useCommentAdapter({ targetType, targetId }: CommentTarget): CommentController {
  // The target is split into its two strings, so a caller may pass a new object on each render
  // without getting a new controller.
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // A retry needs the same controller, which remembers the idempotency key.
  return useMemo(
    () =>
      createCommentController(
        { targetType, targetId },
        { queryClient, toast, handleError: handleErrorWithToast },
      ),
    [targetType, targetId, queryClient, toast, handleErrorWithToast],
  );
}
