import type { QueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { createSwitchDesk } from "@/lib/createSwitchDesk";
import { ApiInstance } from "@/services/http/ApiInstance";
import { sendOnce, takeUp, type Write } from "@/services/http/sendOnce";
import { wasAnswered } from "@/services/http/wasAnswered";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getCommentPath, getCommentsPath } from "./api/commentPaths";
import { postComment } from "./api/postComment";
import { createCommentCache } from "./createCommentCache";
import type { CommentController, CommentDTO, CommentEndingCardAttachment } from "./records";
import { type CommentTarget, getCommentThread } from "./threads/getCommentThread";
import { toAttachment } from "./toAttachment";
import { unansweredComments } from "./unansweredComments";

type Tools = {
  queryClient: QueryClient;
  toast: (options: { title: string }) => void;
  handleError: (error: unknown) => void;
};

const turnLike = createSwitchDesk();
/** Where comments are on their way: also when their screen has been left, their answers may yet come. */
const underway = new Set<string>();

const setLiked = (isLiked: boolean) => (comment: CommentDTO) =>
  comment.isLiked === isLiked
    ? comment
    : { ...comment, isLiked, likeCount: comment.likeCount + (isLiked ? 1 : -1) };

const countReplies = (change: number) => (comment: CommentDTO) => ({
  ...comment,
  replyCount: Math.max(0, comment.replyCount + change),
});

export function createCommentController(
  target: CommentTarget,
  { queryClient, toast, handleError }: Tools,
): CommentController {
  const thread = getCommentThread(target);
  const cache = createCommentCache(queryClient, thread);
  const getSubject = () => thread.getSubject((query) => queryClient.ensureQueryData(query));
  const getPath = (commentId: string, action = "") => getCommentPath(target, commentId) + action;
  /** Where comments are written and deleted. */
  const getPlace = (parentId = "") => `${getCommentsPath(target)} ${parentId}`;
  // A comment whose answer was lost is the same one when it is sent again, be it in other words. After a reload the
  // screen doesn't know the card that went with it.
  let unanswered: (Write & { as: string; endingCard?: CommentEndingCardAttachment }) | undefined;
  const beginAnother = () => {
    if (unanswered) unansweredComments.set(unanswered.to, undefined);
    unanswered = undefined;
  };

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

  async function getIsMine() {
    const { currentUser } = useCurrentUserStore.getState();
    return currentUser !== null && (await getSubject()).makerUid === currentUser.zorliUid;
  }

  async function writePin(commentId: string) {
    await tellFailure(ApiInstance.Tavio.post(getPath(commentId, "/pin")));
    void cache.reload();
  }

  return {
    async getAnalyticsBaseProps() {
      const { analytics } = await getSubject();
      return { ...analytics, screen_name: navigationRef.getCurrentRoute()?.name };
    },
    getIsMine,
    getTakesGifts: async () => !(await getSubject()).hasMakerLeft && !(await getIsMine()),
    resume(parentId) {
      const to = getPlace(parentId);
      const known = unansweredComments.get(to);
      if (!known || underway.has(to) || !takeUp({ to, as: known.as })) return undefined;
      unanswered = { to, as: known.as, endingCard: known.draft.endingCard };
      return known.draft;
    },
    async register({ endingCard = unanswered?.endingCard, parentId, ...draft }) {
      const body = {
        ...draft,
        ...(endingCard && { endingCard: toAttachment(endingCard) }),
        ...(parentId && { parentId }),
      };
      const to = getPlace(parentId);
      let written: CommentDTO | undefined;
      underway.add(to);
      try {
        unanswered ??= { to, as: JSON.stringify(body) };
        unansweredComments.set(to, { as: unanswered.as, draft: body });
        const { result: comment } = await sendOnce(unanswered, (writeKey) =>
          postComment(target, body, writeKey),
        );
        beginAnother();
        cache.count(1);
        if (parentId) cache.patch(parentId, countReplies(1));
        written = comment;
        return comment;
      } catch (error) {
        if (wasAnswered(error)) beginAnother();
        throw error;
      } finally {
        underway.delete(to);
        // Also after a failure: perhaps only the answer was lost.
        void cache.reload().then(() => written && cache.add(written));
        if (draft.supportPebbitQuantity) void refreshBalances(queryClient);
      }
    },
    beginAnother,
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
      // Whoever writes the same again after this means another comment.
      const write = { to: getPlace(parentId), as: commentId };
      await tellFailure(sendOnce(write, () => ApiInstance.Tavio.delete(getPath(commentId))));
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
