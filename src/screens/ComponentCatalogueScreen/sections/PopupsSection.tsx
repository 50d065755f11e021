/*
 * Offers one button for each popup case, drawn from a map of labels to actions, and a line of text
 * that shows what was answered. The dialogs with callbacks append to that log, while the toasts
 * and the loading overlay leave no entry in it.
 */
import { useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { wait } from "@/lib/wait";

export default function PopupsSection() {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [log, setLog] = useState<string[]>([]);
  // Uses the updater form, so a call made after an await adds to the latest lines and not to those
  // of an older render.
  const note = (text: string) => setLog((lines) => [...lines, text]);

  const actions: Record<string, () => void> = {
    "대화상자 셋": () => {
      // The calls do not wait for one another, so the second and third dialogs are requested while
      // the first may still be open.
      for (const name of ["첫째", "둘째", "셋째"]) {
        void Dialog.show({ title: `${name} 알림`, primaryActionLabel: "확인" });
      }
    },
    "느린 저장": () =>
      void Dialog.show({
        title: "저장할까요?",
        description: "지금까지 쓴 이야기를 저장해요.",
        primaryActionLabel: "저장",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: async () => {
          // Holds the primary action pending for a second, and the entry is written only after
          // that.
          await wait(1000);
          note("저장됨");
        },
        onPressSecondaryAction: () => note("취소됨"),
      }),
    "다시 보지 않기": () =>
      void Dialog.show({
        title: "이벤트 안내",
        description: "오늘 자정까지 페빗을 두 배로 드려요.",
        primaryActionLabel: "확인",
        showDontShowAgain: true,
        onPressPrimaryAction: (checked) => note(checked ? "다시 안 봄" : "또 봄"),
      }),
    토스트: () => toast({ title: "저장했어요" }),
    "오류 토스트": () => handleErrorWithToast(new Error("any")),
    "로딩 1초": async () => {
      // Not awaited, so the one-second wait starts at once and hide is called when it ends.
      void LoadingOverlayView.show({});
      await wait(1000);
      void LoadingOverlayView.hide();
    },
  };

  return (
    <VStack gap={8}>
      {Object.entries(actions).map(([label, run]) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          p={12}
          bg="secondary"
          rounded="rounded-md"
          onPress={run}
        >
          <Typo size="sm">{label}</Typo>
        </Pressable>
      ))}
      <Typo testID="log" size="sm">
        {log.join(", ")}
      </Typo>
    </VStack>
  );
}
