import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/askWithDialog";

const ORDERED = "화면을 떠나도 작업은 중단되지 않아요.\n생성 결과는 라이브러리에서 확인할 수 있어요.";
const NOT_ORDERED = "아직 연결을 기다리고 있어요.\n연결되기 전에 앱을 닫으면 이미지가 만들어지지 않아요.";

/** Pictures go on being made without the person, who would lose sight of them. */
export function usePreventExitWhenImageGenerating(enabled: boolean, isOrdered: boolean) {
  const ask = () =>
    askWithDialog({
      title: "작업 중인 화면에서 나가시겠어요?",
      description: isOrdered ? ORDERED : NOT_ORDERED,
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
    });
  useLeaveGuard({ isOn: enabled, ask });
}
