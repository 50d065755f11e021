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

/** What the server takes of an ending's card. */
const toAttachment = ({
  endingCardId,
  epilogueId,
  isContentHidden,
}: CommentEndingCardAttachment): CommentEndingCardAttachment => ({
  endingCardId,
  epilogueId,
  isContentHidden,
});

type Tools = {
  queryClient: QueryClient;
  toast: (options: { title: string }) => void;
  handleError: (error: unknown) => void;
};

const turnLike = createToggleQueue();

const setLiked = (isLiked: boolean) => (comment: CommentDTO) =>
  comment.isLiked === isLiked
    ? comment
    : { ...comment, isLiked, likeCount: comment.likeCount + (isLiked ? 1 : -1) };

const countReplies = (change: number) => (comment: CommentDTO) => ({
  ...comment,
  replyCount: Math.max(0, comment.replyCount + change),
});

function createCommentController(
  target: CommentTarget,
  { queryClient, toast, handleError }: Tools,
): CommentController {
  const thread = getCommentThread(target);
  const cache = createCommentCache(queryClient, thread);
  const sendPaid = createPaidRequest();
  const getSubject = () => thread.getSubject((query) => queryClient.ensureQueryData(query));
  const getPath = (commentId: string, action = "") => getCommentPath(target, commentId) + action;

  async function tellFailure<Answer>(work: Promise<Answer>): Promise<Answer> {
    try {
      return await work;
    } catch (error) {
      handleError(error);
      throw error;
    }
  }

  const turn = (commentId: string, isLiked: boolean) =>
    turnLike(getPath(commentId), isLiked, {
      send: (isOn) =>
        tellFailure<unknown>(
          isOn
            ? ApiInstance.Tavio.post(getPath(commentId, "/like"))
            : ApiInstance.Tavio.delete(getPath(commentId, "/like")),
        ),
      show: (isOn) => cache.patch(commentId, setLiked(isOn)),
    });

  async function writePin(commentId: string) {
    await tellFailure(ApiInstance.Tavio.post(getPath(commentId, "/pin")));
    void cache.reload();
  }

  return {
    async getAnalyticsBaseProps() {
      const screen_name = navigationRef.getCurrentRoute()?.name;
      const { analytics } = await getSubject();
      return { ...analytics, screen_name };
    },
    async getIsMine() {
      const { currentUser } = useCurrentUserStore.getState();
      return currentUser !== null && (await getSubject()).makerUid === currentUser.zorliUid;
    },
    async register({ endingCard, parentId, ...draft }) {
      const body = {
        ...draft,
        ...(endingCard && { endingCard: toAttachment(endingCard) }),
        ...(parentId && { parentId }),
      };
      let comment: CommentDTO | undefined;
      try {
        comment = await sendPaid(body, (options) =>
          ApiInstance.Tavio.post<CommentDTO>(getCommentsPath(target), body, options),
        );
        cache.count(1);
        if (parentId) cache.patch(parentId, countReplies(1));
        return comment;
      } finally {
        void cache.reload().then(() => comment && cache.add(comment));
        if (draft.supportPebbitQuantity) void refreshBalances(queryClient);
      }
    },
    async updateContent(commentId, content, endingCard) {
      await tellFailure(
        ApiInstance.Tavio.patch(getPath(commentId), {
          content,
          ...(endingCard !== undefined && { endingCard: endingCard && toAttachment(endingCard) }),
        }),
      );
      cache.patch(commentId, (comment) => ({ ...comment, content, isChanged: true }));
      void cache.reload();
    },
    async delete(commentId, parentId) {
      await tellFailure(ApiInstance.Tavio.delete(getPath(commentId)));
      toast({ title: "댓글을 삭제했어요" });
      cache.remove(commentId);
      cache.count(-1);
      if (parentId) cache.patch(parentId, countReplies(-1));
      void cache.reload(commentId);
    },
    async pin(commentId) {
      const pinned = cache.getPinned();
      if (!pinned || pinned._id === commentId) return writePin(commentId);
      void Dialog.show({
        title: "해당 댓글을 고정하시겠어요?",
        description: "기존에 고정된 댓글은 고정이 해제돼요",
        primaryActionLabel: "고정하기",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: () => writePin(commentId),
      });
    },
    async unpin(commentId) {
      await tellFailure(ApiInstance.Tavio.delete(getPath(commentId, "/pin")));
      void cache.reload();
    },
    async report(commentId, report) {
      await tellFailure(ApiInstance.Tavio.post(getPath(commentId, "/report"), report));
      toast({ title: "신고가 접수되었어요" });
    },
    like: (commentId) => turn(commentId, true),
    unlike: (commentId) => turn(commentId, false),
  };
}

/** What can be done in a thread. */
export function useCommentAdapter({ targetType, targetId }: CommentTarget): CommentController {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // It remembers what it has sent.
  return useMemo(
    () =>
      createCommentController(
        { targetType, targetId },
        { queryClient, toast, handleError: handleErrorWithToast },
      ),
    [targetType, targetId, queryClient, toast, handleErrorWithToast],
  );
}
