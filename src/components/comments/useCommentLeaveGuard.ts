import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/Dialog";

const ask = () =>
  askWithDialog({
    title: "댓글에서 나가시겠어요?",
    description: "입력하신 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/** Asks before a screen is left with a comment that is half-written. */
export const useCommentLeaveGuard = (isOn: boolean) => useLeaveGuard({ isOn, ask });
