import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/Dialog";

const ask = () =>
  askWithDialog({
    title: "작업 중인 화면에서 나가시겠어요?",
    description: "화면을 떠나도 작업은 중단되지 않아요.\n생성 결과는 라이브러리에서 확인할 수 있어요.",
    primaryActionLabel: "확인",
    secondaryActionLabel: "취소",
  });

/** Pictures go on being made without the person, who would lose sight of them. */
export function usePreventExitWhenImageGenerating(enabled: boolean) {
  useLeaveGuard({ isOn: enabled, ask });
}
