import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/askWithDialog";

const ask = () =>
  askWithDialog({
    title: "파티챗 프로필에서 나가시겠어요?",
    description: "작성한 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/** Asks before what was written for a party is given up; the next step takes the form's place unasked. */
export const usePartyFormGuard = (isWritten: boolean, isSaving: boolean) =>
  useLeaveGuard({ isOn: isWritten, isSaving, ask, lets: ["REPLACE"] });
