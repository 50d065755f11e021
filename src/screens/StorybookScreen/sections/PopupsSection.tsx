/*
 * Opens dialogs, toasts and image uploads from rows of labelled buttons. Dialog answers and toast
 * events go into a text log owned by the section, which is printed at the bottom and passed down
 * as a writer. The upload part stands apart: it keeps the resulting address itself and shows the
 * picture.
 */
import { Image } from "expo-image";
import { useState } from "react";
import { DialogInfoBox } from "@/components/common/design/dialog/DialogView";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { hideToast, showToast } from "@/components/common/design/toast/showToast";
import { useImageCropper } from "@/components/common/images/useImageCropper";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { wait } from "@/lib/async";
import { UploadServiceType } from "@/services/imageUpload";
import { AppPopups } from "./AppPopups";
import { ActionButtons } from "./Example";

/**
 * Built once at module level; it holds no state, so each opening of the wide dialog can reuse the
 * same element.
 */
const cost = (
  <DialogInfoBox>
    <Typo size="sm">보유 페빗 1,200</Typo>
  </DialogInfoBox>
);

/**
 * The two records pair a button label with its action, and ActionButtons draws them. Because
 * ActionButtons ignores what an action returns, an answer is seen only if the action logs it; the
 * wide dialog's answer is not logged.
 */
function DesignPopups({ addToLog }: { addToLog: (text: string) => void }) {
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
      // Not awaited on purpose of the sequence: the second dialog has to be requested while the
      // first may still be open. The answer is logged whenever it arrives, so the log order
      // follows the answers and not the requests.
      void showDialog({ title: "첫 질문", primaryLabel: "네" }).then((answer) =>
        addToLog(`첫 질문 ${answer}`),
      );
      // Half a second after the first request the second one follows, whether or not the first was
      // answered.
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
      // All three toasts are requested in one go, without waiting for one to close before the
      // next.
      for (const title of ["첫째 소식", "둘째 소식", "셋째 소식"]) {
        showToast({
          title,
          type: "close",
          description: "닫을 때까지 남아 있어요",
          // `title` is bound anew in each round of the loop, so closing the second toast logs "둘째
          // 소식" and not the last title.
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
        // The action handler hides the toast itself before it logs the undo.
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

/** PNG with 8 × 8 pixels. */
const PICTURE =
  "iVBORw0KGgoAAAANSUhEUgAAAAgAAAAICAIAAABLbSncAAAAEUlEQVR4nGP472KEFTEMLQkAoyRdQSUFJE8AAAAASUVORK5CYII=";

/**
 * `address` links the steps: an upload or crop fills it, the preview shows it, and cropping again
 * starts from it. It is empty at first, and the preview is left out while it is. A crop that ends
 * with null or undefined becomes "", which also removes an earlier preview. The cropper's modal
 * has to stay rendered here, as it is the part the cropper shows on screen.
 */
function Uploads() {
  const [address, setAddress] = useState("");
  const upload = useUploadImage({ serviceType: UploadServiceType.PROFILE });
  // The crop frame is 2 wide to 3 high, so a part 200 wide would be 300 high.
  const cropper = useImageCropper({
    serviceType: UploadServiceType.PROFILE,
    aspect: { w: 2, h: 3 },
    title: "표지로 쓸 부분을 골라주세요",
    subtitle: "사진을 움직이거나 확대할 수 있어요",
  });
  return (
    <>
      <ActionButtons
        title="이미지 올리기"
        actions={{
          "사진 올리기": async () => setAddress(await upload(PICTURE)),
          "사진 없이 올리기": async () => setAddress(await upload()),
          "사진 잘라 올리기": async () => setAddress((await cropper.run()) ?? ""),
          "올린 사진 다시 자르기": async () => setAddress((await cropper.runWithExistingUrl(address)) ?? ""),
        }}
      />
      {cropper.modal}
      {address ? (
        <Image source={address} style={{ width: 64, height: 64 }} accessibilityLabel="올린 사진" />
      ) : null}
    </>
  );
}

/** Dialogs, toasts, overlays and uploads. */
export default function PopupsSection() {
  const [log, setLog] = useState<string[]>([]);
  // Entries can come from promises and toast callbacks long after the render that created them.
  // The updater form adds to the current log, not to the one from that render.
  const addToLog = (text: string) => setLog((earlier) => [...earlier, text]);
  return (
    <VStack gap={20}>
      <AppPopups addToLog={addToLog} />
      <DesignPopups addToLog={addToLog} />
      <Uploads />
      <Typo size="sm" accessibilityLabel="기록">
        {log.join(", ")}
      </Typo>
    </VStack>
  );
}
