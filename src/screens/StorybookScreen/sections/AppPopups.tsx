/*
 * Buttons that put the app's dialogs, toasts, loading overlay, bottom sheet and action sheet into
 * situations where timing or stacking matters. `dialogs` and `others` map labels to actions, and
 * ActionButtons draws them as two groups. The save dialog is shared by three of these actions:
 * alone, above a sheet and below a toast.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ActionSheetUI } from "@/components/common/popups/ActionSheetUI";
import { createPopup } from "@/components/common/popups/core/createPopup";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { wait } from "@/lib/async";
import { ActionButtons } from "./Example";

/**
 * Created at module level, so presses and renders use the same popup instead of making a new one.
 */
const PlainActionSheet = createPopup(ActionSheetUI);

/**
 * One sentence 24 times over; its trailing space keeps the copies apart. It makes the description
 * long enough to test a dialog with much text.
 */
const LONG_TEXT = "이야기를 지우면 나눈 대화와 모은 엔딩이 모두 사라지고, 다시 되돌릴 수 없어요. ".repeat(24);

export function AppPopups({ addToLog }: { addToLog: (text: string) => void }) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sheet = useVelvikBottomSheet();

  const askToSave = () =>
    Dialog.show({
      title: "저장할까요?",
      description: "지금까지 쓴 이야기를 저장해요.",
      primaryActionLabel: "저장",
      secondaryActionLabel: "취소",
      // Returns a promise that stays pending for a second, as a slow save would, and logs after
      // that. The secondary action logs immediately.
      onPressPrimaryAction: async () => {
        await wait(1000);
        addToLog("저장됨");
      },
      onPressSecondaryAction: () => addToLog("취소됨"),
    });

  const dialogs = {
    "대화상자 셋": () => {
      // The shows aren't awaited, so the second and third dialogs are requested while the first is
      // still open.
      for (const name of ["첫째", "둘째", "셋째"]) {
        void Dialog.show({ title: `${name} 알림`, primaryActionLabel: "확인" });
      }
    },
    "느린 저장": askToSave,
    "다시 묻는 삭제": () =>
      Dialog.show({
        title: "삭제할까요?",
        primaryActionLabel: "삭제",
        // The second dialog is opened from within the first one's handler, which stays pending
        // until the second show settles. The log line comes after that, and the value of the
        // second show isn't looked at.
        onPressPrimaryAction: async () => {
          await Dialog.show({ title: "정말 삭제할까요?", primaryActionLabel: "네, 삭제해요" });
          addToLog("삭제됨");
        },
      }),
    "다시 보지 않기": () =>
      Dialog.show({
        title: "이벤트 안내",
        description: "오늘 자정까지 페빗를 두 배로 드려요.",
        primaryActionLabel: "확인",
        showDontShowAgain: true,
        // `checked` carries the state of the "don't show again" choice into the handler; here it
        // just selects the log text.
        onPressPrimaryAction: (checked) => addToLog(checked ? "다시 안 봄" : "또 봄"),
      }),
    "긴 안내": () =>
      Dialog.show({ title: "꼭 읽어 주세요", description: LONG_TEXT, primaryActionLabel: "확인" }),
    "시트 위 대화상자": () =>
      sheet.show({
        Component: (
          <VStack p={20} gap={12}>
            <Typo weight="semibold">내 이야기</Typo>
            <Button label="시트에서 저장" onPress={() => void askToSave()} />
          </VStack>
        ),
      }),
  };

  const others = {
    토스트: () => toast({ title: "저장했어요" }),
    "아래 토스트": () =>
      toast({ title: "링크를 복사했어요", description: "친구에게 보내 보세요", position: "bottom" }),
    "오류 토스트": () => handleErrorWithToast(new Error("any")),
    "대화상자 위 토스트": () => {
      // Not awaited, because the toast has to appear while the dialog is open; awaiting would hold
      // it back until the dialog's promise settles.
      void askToSave();
      toast({ title: "자동 저장됐어요" });
    },
    "로딩 1초": async () => {
      // The second is counted from the request to show, not from the end of show's promise.
      void LoadingOverlayView.show({});
      await wait(1000);
      void LoadingOverlayView.hide();
    },
    "바로 끝난 로딩": () => {
      // Show and hide are called in the same synchronous turn, which tries the case where loading
      // ends before the overlay has had time to appear.
      void LoadingOverlayView.show({});
      void LoadingOverlayView.hide();
    },
    "선택 목록": () =>
      PlainActionSheet.show({
        title: "내 이야기",
        actions: [
          { text: "공유하기", onPress: addToLog },
          { text: "삭제하기", color: "#E72E00", onPress: addToLog },
        ],
        cancelAction: { text: "취소" },
      }),
  };

  return (
    <>
      <ActionButtons title="앱 대화상자" actions={dialogs} />
      <ActionButtons title="앱 토스트, 로딩, 선택 목록" actions={others} />
    </>
  );
}
