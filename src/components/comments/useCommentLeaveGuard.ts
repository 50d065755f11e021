import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { Dialog } from "@/components/common/popups/Dialog";

async function ask() {
  let mayLeave = false;
  await Dialog.show({
    title: "댓글에서 나가시겠어요?",
    description: "입력하신 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
    onPressPrimaryAction: () => {
      mayLeave = true;
    },
  });
  return mayLeave;
}

/** Asks before a screen is left with a comment that is half-written. */
export const useCommentLeaveGuard = (isOn: boolean) => useLeaveGuard({ isOn, ask });
