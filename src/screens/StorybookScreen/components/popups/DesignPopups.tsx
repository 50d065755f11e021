/*
 * Buttons that open the design system's dialogs and toasts and write the outcomes to the caller's
 * log. Two records map a button's label to its action, and ActionButtons draws them. Answers
 * arrive as the resolved value of showDialog, while toasts report through callbacks.
 */
import { DialogInfoBox } from "@/components/common/design/dialog/DialogInfoBox";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { Typo } from "@/components/common/design/Typo";
import { hideToast, showToast } from "@/components/common/design/toast/showToast";
import { wait } from "@/lib/wait";
import { ActionButtons } from "../ActionButtons";

const cost = (
  <DialogInfoBox>
    <Typo size="sm">보유 페빗 1,200</Typo>
  </DialogInfoBox>
);

export function DesignPopups({ addToLog }: { addToLog: (text: string) => void }) {
  const dialogs = {
    "답을 기다리기": async () =>
      addToLog(
        await showDialog({
          title: "설정을 바꿀까요?",
          description: "다음 대화부터 적용돼요.",
          primaryLabel: "바꾸기",
          secondaryLabel: "그대로",
        }),
      ),
    "이어서 묻기": async () => {
      // Not awaited, so the code goes on while the first question is still open; its answer is
      // logged whenever it comes.
      void showDialog({ title: "첫 질문", primaryLabel: "네" }).then((answer) =>
        addToLog(`첫 질문 ${answer}`),
      );
      // After 500 ms the second question is asked, even if the first has no answer yet. The two
      // log lines can therefore come in either order.
      await wait(500);
      addToLog(`둘째 질문 ${await showDialog({ title: "둘째 질문", primaryLabel: "네" })}`);
    },
    "넓은 대화상자": () =>
      showDialog({
        size: "medium",
        caption: "1/2",
        title: "이미지를 만들까요?",
        description: "만든 이미지는 보관함에서 볼 수 있어요.",
        primaryLabel: "만들기",
        secondaryLabel: "취소",
        backdropDismiss: false,
        children: cost,
      }),
  };
  const toasts = {
    "토스트 셋": () => {
      // The three calls run in one go, without waiting for a toast to close. `title` is bound per
      // turn, so a toast's onClose logs its own title.
      for (const title of ["첫째 소식", "둘째 소식", "셋째 소식"]) {
        showToast({
          title,
          type: "close",
          description: "닫을 때까지 남아 있어요",
          onClose: () => addToLog(title),
        });
      }
    },
    "되돌리기 토스트": () =>
      showToast({
        title: "채팅방을 삭제했어요",
        actionLabel: "되돌리기",
        timeout: 3500,
        position: "bottom",
        onActionPress: () => {
          hideToast();
          addToLog("되돌림");
        },
      }),
    "짧은 토스트": () => showToast({ title: "복사했어요" }),
    "실패 토스트": () => showToast({ title: "보내지 못했어요", variant: "error", actionLabel: "다시 시도" }),
  };
  return (
    <>
      <ActionButtons title="디자인 시스템 대화상자" actions={dialogs} />
      <ActionButtons title="디자인 시스템 토스트" actions={toasts} />
    </>
  );
}
