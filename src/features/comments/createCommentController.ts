import type { QueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { createSwitchDesk } from "@/lib/createSwitchDesk";
import { getFingerprint } from "@/lib/getFingerprint";
import { ApiInstance } from "@/services/http/ApiInstance";
import { isPassingFailure } from "@/services/http/errors";
import { sendOnce } from "@/services/http/sendOnce";
import { wasAnswered } from "@/services/http/wasAnswered";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/userStorage";
import { getCommentPath, getCommentsPath } from "./api/commentPaths";
import { postComment } from "./api/postComment";
import { createCommentCache } from "./createCommentCache";
import type { CommentController, CommentDraft, CommentDTO } from "./records";
import { tellOfLostComment } from "./tellOfLostComment";
import { type CommentTarget, getCommentThread } from "./threads/getCommentThread";
import { toAttachment } from "./toAttachment";
import { unansweredComments } from "./unansweredComments";

type Tools = {
  queryClient: QueryClient;
  toast: (options: { title: string }) => void;
  handleError: (error: unknown) => void;
};

const turnLike = createSwitchDesk();
/** Comments on their way: a thread that is left and opened again waits for the same ones. */
const posting = new Map<string, { posted: Promise<CommentDTO>; holders: (() => boolean)[] }>();
// Whoever has signed out is never told what became of them.
useCurrentUserStore.subscribe(
  ({ currentUser }, before) => currentUser?.id !== before.currentUser?.id && posting.clear(),
);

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
  const getPlace = (parentId = "") => `${getCommentsPath(target)} ${parentId} `;

  /**
   * What was pressed is posted as it was then, with its gift: it is sent until there is an answer, also when its screen
   * has been left, and at the next start. Other comments have writes of their own. A refused one goes back to the field
   * that holds it, or waits for the next one there.
   */
  async function post(to: string, draft: CommentDraft, isHeld: () => boolean) {
    let isLate = false;
    unansweredComments.set(to, { target, draft });
    const send = (writeKey: string) =>
      postComment(target, draft, writeKey).catch((error) => {
        if (!isLate && isPassingFailure(error))
          toast({ title: "연결이 불안정해요. 다시 연결되면 댓글을 등록할게요" });
        isLate = true;
        throw error;
      });
    // While nobody knows whether a gift was given, its comment isn't there to be changed and sent anew.
    const mayEnd = () => isHeld() && !draft.supportPebbitQuantity;
    try {
      const { result, isEarlier } = await sendOnce({ to }, send, mayEnd);
      unansweredComments.set(to, undefined);
      toast({ title: "댓글이 등록되었어요" });
      cache.count(1);
      if (draft.parentId) cache.patch(draft.parentId, countReplies(1));
      void show(result, isLate || isEarlier).catch(() => {});
      return result;
    } catch (error) {
      if (isHeld()) unansweredComments.set(to, undefined);
      else if (wasAnswered(error)) tellOfLostComment(draft.content, error);
      throw error;
    } finally {
      if (draft.supportPebbitQuantity) void refreshBalances(queryClient);
    }
  }

  async function show(comment: CommentDTO, isLate: boolean) {
    await cache.reload();
    // Meanwhile it may have been deleted in another window.
    cache.add(isLate ? await queryClient.fetchQuery(thread.getComment(comment._id)) : comment);
  }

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
    findUnanswered: (parentId) => unansweredComments.find(getPlace(parentId)),
    register({ endingCard, parentId, ...words }, isHeld = () => false) {
      const draft = {
        ...words,
        ...(endingCard && { endingCard: toAttachment(endingCard) }),
        ...(parentId && { parentId }),
      };
      const to = getPlace(parentId) + getFingerprint(JSON.stringify(draft));
      const place = userStorage.inSpace(to);
      let comment = posting.get(place);
      if (!comment) {
        const holders: (() => boolean)[] = [];
        const posted = post(to, draft, () => holders.some((holds) => holds()));
        comment = { posted: posted.finally(() => posting.delete(place)), holders };
        posting.set(place, comment);
      }
      comment.holders.push(isHeld);
      return comment.posted;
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
