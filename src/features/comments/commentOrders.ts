import { Dialog } from "@/components/common/popups/Dialog";
import { copyText } from "@/platform/clipboard";
import { isApiError } from "@/services/http/errors";
import type { Order } from "@/services/http/orders";
import { wasAnswered } from "@/services/http/wasAnswered";
import type { CommentDraft } from "./records";

const KIND = "comment ";

/** Where comments are written: in a thread, or under one of its comments. */
export const getCommentPlace = (threadPath: string, parentId = "") => `${KIND}${threadPath} ${parentId}`;
/** Each comment is an order of its own. */
export const getCommentOrder = (url: string, draft: CommentDraft) => ({
  service: "Tavio" as const,
  url,
  data: draft,
  place: getCommentPlace(url, draft.parentId),
  sharesPlace: true,
  hasWords: true,
});

export const isCommentOrder = ({ place }: Pick<Order, "place">) => place.startsWith(KIND);

/** Tells what became of a comment that no field holds any more. Its place offers it again, but may be gone. */
export function returnComment({ content }: CommentDraft, error: unknown) {
  const reason = isApiError(error) && error.userMessage;
  void Dialog.show({
    title: wasAnswered(error) ? "댓글을 등록하지 못했어요" : "댓글이 등록됐는지 확인하지 못했어요",
    description: [reason, `“${content}”`].filter(Boolean).join("\n\n"),
    primaryActionLabel: "복사하기",
    onPressPrimaryAction: () => copyText(content),
    secondaryActionLabel: "닫기",
  });
}
