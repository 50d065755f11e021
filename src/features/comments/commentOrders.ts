import { Dialog } from "@/components/common/popups/Dialog";
import { getFingerprint } from "@/lib/getFingerprint";
import { copyText } from "@/platform/clipboard";
import { isApiError } from "@/services/http/errors";
import { getOpenOrders, type Order } from "@/services/http/placeOrder";
import { wasAnswered } from "@/services/http/wasAnswered";
import type { CommentDraft } from "./records";
import { returnedComments } from "./returnedComments";

const KIND = "comment ";

/** Where comments are written: in a thread, or under one of its comments. */
export const getCommentPlace = (threadPath: string, parentId = "") => `${KIND}${threadPath} ${parentId} `;
/** Each comment is an order of its own. */
export const getCommentOrder = (url: string, draft: CommentDraft) => ({
  service: "Tavio" as const,
  url,
  data: draft,
  place: getCommentPlace(url, draft.parentId) + getFingerprint(JSON.stringify(draft)),
  hasWords: true,
});

export const isCommentOrder = ({ place }: Pick<Order, "place">) => place.startsWith(KIND);
export const hasOpenComments = () => getOpenOrders(KIND).length > 0;

/** Tells what became of a comment that no field holds any more, and gives it back. Its thread may be gone. */
export function returnComment({ url, data }: Pick<Order, "url" | "data">, error: unknown) {
  const draft = data as CommentDraft;
  returnedComments.set(getCommentPlace(url, draft.parentId), draft);
  const reason = isApiError(error) && error.userMessage;
  void Dialog.show({
    title: wasAnswered(error) ? "댓글을 등록하지 못했어요" : "댓글이 등록됐는지 확인하지 못했어요",
    description: [reason, `“${draft.content}”`].filter(Boolean).join("\n\n"),
    primaryActionLabel: "복사하기",
    onPressPrimaryAction: () => copyText(draft.content),
    secondaryActionLabel: "닫기",
  });
}
