/*
 * Shows a dialog naming what couldn't be deleted, "채팅방" unless told otherwise.
 */
import { Dialog } from "@/components/common/popups/Dialog";

export const showDeletionFailure = (what = "채팅방") =>
  void Dialog.show({
    title: `${what} 삭제 실패`,
    description: `${what} 삭제에 실패했어요.\n다시 시도해 주세요.`,
    primaryActionLabel: "확인",
  });
