import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/Dialog";

const ask = () =>
  askWithDialog({
    title: "작성을 그만두시겠어요?",
    description: "작성한 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/** Asks before what was written for a party is given up; the next step takes the form's place unasked. */
export const usePartyFormGuard = (isWritten: boolean, isSaving: boolean) =>
  useLeaveGuard({ isOn: isWritten, isSaving, ask, lets: ["REPLACE"] });
