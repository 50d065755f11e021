import { Dialog } from "@/components/common/popups/Dialog";
import { isEmptyMessage } from "@/lib/markdownText";

const QUESTIONS = {
  send: { title: "메시지를 전송할까요?", start: "발화를 시작하면" },
  edit: { title: "메시지를 수정할까요?", start: "수정을 시작하면" },
  /** In a talk with a character. */
  editAnswer: { title: "답변을 수정할까요?", start: "수정을 시작하면" },
};

type Change = {
  purpose: keyof typeof QUESTIONS;
  /** What stands in the input. */
  written: string;
  /** What takes its place. */
  next?: string;
};

/** Asks before something else takes the place of what the reader is writing, if anything gets lost by it. */
export function askToDropDraft({ purpose, written, next }: Change, onConfirm: () => unknown) {
  if (isEmptyMessage(written) || written === next) {
    onConfirm();
    return;
  }
  const { title, start } = QUESTIONS[purpose];
  void Dialog.open({
    title,
    description: `${start}\n작성 중인 내용은 사라져요`,
    primaryActionLabel: "확인",
    onPressPrimaryAction: onConfirm,
    secondaryActionLabel: "취소",
  });
}
