import { askWithDialog } from "@/components/common/popups/Dialog";

/** Asks before the user leaves a form that isn't saved as a draft. */
export const confirmDiscard = () =>
  askWithDialog({
    title: "작성을 그만두시겠어요?",
    description: "입력하신 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });
