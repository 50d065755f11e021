import { Dialog } from "@/components/common/popups/Dialog";

const QUESTIONS = {
  send: { title: "메시지를 전송할까요?", start: "발화를 시작하면" },
  editMessage: { title: "메시지를 수정할까요?", start: "수정을 시작하면" },
  editSuggestion: { title: "답변을 수정할까요?", start: "수정을 시작하면" },
};

/** Before something else takes the place of what the reader is writing. */
export function askToDropDraft(purpose: keyof typeof QUESTIONS, onConfirm: () => unknown) {
  const { title, start } = QUESTIONS[purpose];
  return Dialog.open({
    title,
    description: `${start}\n작성 중인 내용은 사라져요`,
    primaryActionLabel: "확인",
    onPressPrimaryAction: onConfirm,
    secondaryActionLabel: "취소",
  });
}
