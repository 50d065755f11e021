import { Dialog } from "@/components/common/popups/Dialog";
import { useCommentBlockStatus } from "@/features/comments/useCommentBlockStatus";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

const DAY_MS = 24 * 60 * 60 * 1000;

/** Whether the reader may not write for now, and the dialog that tells why and how long. */
export function useCommentBar() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id ?? "");
  const { isBlocked, reason, endDate } = useCommentBlockStatus({ profileId });

  function explain() {
    const days = endDate && Math.max(0, Math.ceil((Date.parse(endDate) - Date.now()) / DAY_MS));
    const lines = [reason && `사유: ${reason}`, endDate && `(남은 차단 기간: ${days}일)`];
    void Dialog.show({
      title: "댓글 작성이 차단되었습니다.",
      description: lines.filter(Boolean).join("\n"),
      primaryActionLabel: "확인",
    });
  }
  return { isBlocked, explain };
}
