/*
 * Decides whether a request runs at once or waits for the reader's consent.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useCharacterChatStore } from "@/features/characterChat/preferences/useCharacterChatStore";

/** Asks once, in all character chats together, whether answers may cost pebbits. */
export function askToPay(cost: number, run: () => void) {
  const { hasSeenPebbitDialog, setHasSeenPebbitDialog } = useCharacterChatStore.getState();
  // Free requests leave the flag alone: after a cost of 0, the first cost of 5 still opens the
  // dialog.
  if (hasSeenPebbitDialog || cost <= 0) {
    run();
    return;
  }
  void Dialog.open({
    title: "캐릭터 발화를 생성하시겠어요?",
    description: "현재 프로 모드가 적용되어 있어\n생성 시 페빗가 소모돼요",
    primaryActionLabel: "확인",
    // Cancelling sets the flag too, but drops this request; the next one runs without a question.
    onPressPrimaryAction() {
      setHasSeenPebbitDialog();
      run();
    },
    secondaryActionLabel: "취소",
    onPressSecondaryAction: setHasSeenPebbitDialog,
  });
}
