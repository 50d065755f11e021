import { Dialog } from "@/components/common/popups/Dialog";
import { copyText } from "@/platform/clipboard";
import { isApiError } from "@/services/http/errors";

/** Says that the server has refused a comment whose writer is elsewhere by now. Its thread may be gone. */
export function tellOfLostComment(content: string, error: unknown) {
  const reason = isApiError(error) && error.userMessage;
  void Dialog.show({
    title: "댓글을 등록하지 못했어요",
    description: [reason, `“${content}”`].filter(Boolean).join("\n\n"),
    primaryActionLabel: "복사하기",
    onPressPrimaryAction: () => copyText(content),
    secondaryActionLabel: "닫기",
  });
}
