import { askWithDialog } from "@/components/common/popups/Dialog";

/** Before a form is left whose words are kept nowhere. */
export const askToGiveUp = () =>
  askWithDialog({
    title: "작성을 그만두시겠어요?",
    description: "입력하신 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });
