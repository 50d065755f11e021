/*
 * Puts a dialog with the price between a press and the paid request. `confirmPayment` picks the
 * store's flag and setter for the kind of request, runs the request at once if the flag is set,
 * and otherwise leaves it to the dialog's primary button. The two kinds have separate flags, so
 * silencing one dialog leaves the other in place.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Dialog } from "@/components/common/popups/Dialog";
import { PARTY_MESSAGE_PRICE } from "@/lib/prices";
import { usePartyChatStore } from "./preferences";

const Price = () => (
  <HStack
    alignSelf="stretch"
    justifyContent="center"
    alignItems="center"
    gap={6}
    pv={12}
    borderRadius={8}
    bgColor="accent"
  >
    <PebbitIcon width={20} height={20} />
    <Typo weight="semibold">{PARTY_MESSAGE_PRICE}개 차감</Typo>
  </HStack>
);

const DIALOG_TEXTS = {
  message: {
    title: "플레이 메시지를 전송하시겠어요?",
    description:
      "유저톡을 끄면 메시지 1회당 페빗가 소모되며, AI 답변에 참고돼요. 차감된 페빗는 환불되지 않아요.",
    primaryActionLabel: "전송",
  },
  proceed: {
    title: "빠른 진행을 사용하시겠어요?",
    description:
      "지금까지 쌓인 플레이 메시지를 참고해서 AI가 답변을 생성하며, 차감된 페빗는 환불되지 않아요.",
    primaryActionLabel: "확인",
  },
};

/** Confirms a paid request, unless "다시 보지 않기" was checked before. */
export function confirmPayment(what: keyof typeof DIALOG_TEXTS, run: () => void) {
  // Read through `getState`, because this is a plain function called from handlers, where hooks
  // can't be used.
  const store = usePartyChatStore.getState();
  const [isDismissed, dismiss] =
    what === "message"
      ? [store.hasSeenPebbitDialog, store.setHasSeenPebbitDialog]
      : [store.hasSeenProceedPebbitCost, store.setHasSeenProceedPebbitCost];
  if (isDismissed) return run();
  void Dialog.open({
    ...DIALOG_TEXTS[what],
    CenterComponent: <Price />,
    showDontShowAgain: true,
    // The checkbox counts only together with a confirmed request: cancelling neither runs anything
    // nor stores the choice.
    onPressPrimaryAction(isDontShowAgainChecked) {
      run();
      if (isDontShowAgainChecked) dismiss();
    },
    secondaryActionLabel: "취소",
  });
}
