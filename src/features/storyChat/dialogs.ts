/*
 * Opens the story chat's dialogs with their Korean texts; callers pass the action that the primary
 * button runs. Stopping and deleting share openDialog, which returns the result of Dialog.open,
 * while the other two use Dialog.show. Only confirmContinue logs its display and the button
 * pressed.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { Analytics } from "@/services/analytics/Analytics";

const openDialog = (
  title: string,
  description: string,
  primaryActionLabel: string,
  onConfirm: () => unknown,
) =>
  Dialog.open({
    title,
    description,
    primaryActionLabel,
    onPressPrimaryAction: onConfirm,
    secondaryActionLabel: "취소",
  });

/** Returns the dialog, so that it can close when the answer is complete. */
export const confirmStop = (onConfirm: () => unknown) =>
  openDialog(
    "생성을 중단하시겠어요?",
    "생성을 중단하셔도\n이미 사용된 페빗는 환불되지 않아요",
    "중단",
    onConfirm,
  );

export const confirmDelete = (onConfirm: () => unknown) =>
  openDialog("메세지를 삭제하시겠어요?", "삭제한 메세지는 되돌릴 수 없어요", "삭제", onConfirm);

const CONTINUE_TEXTS = {
  click: "현재 채팅 모드에 해당하는\n페빗가 소모돼요",
  pull: "채팅방을 위로 당겨 이어서 진행해 보세요.\n채팅 모드에 해당하는 페빗가 소모돼요.\n설정에서 비활성화할 수 있어요.",
};

/** Confirms a paid answer without a message. Resolves when the dialog has closed. */
export function confirmContinue(actionType: keyof typeof CONTINUE_TEXTS, onConfirm: () => void) {
  // Both events carry these properties, so a shown popup and the button pressed in it can be
  // compared by action_type.
  const event = { action_type: actionType, feature_name: "character", service_detail: "chat" };
  const logButton = (type: "confirm" | "cancel") =>
    Analytics.logEvent("click_autoplay_popup_btn", { ...event, button_type: type });
  Analytics.logEvent("imp_autoplay_popup", event);
  return Dialog.show({
    title: "스토리를 이어서 진행하시겠어요?",
    description: CONTINUE_TEXTS[actionType],
    primaryActionLabel: "확인",
    // The action runs before the click is logged, so no confirm event is sent if onConfirm throws.
    onPressPrimaryAction() {
      onConfirm();
      logButton("confirm");
    },
    secondaryActionLabel: "취소",
    onPressSecondaryAction: () => logButton("cancel"),
  });
}

/**
 * There is no secondary action here, and void drops the result, so callers can't wait for the
 * dialog to close.
 */
export const explainUnavailableModel = (onConfirm: () => unknown) =>
  void Dialog.show({
    title: "채팅 모드 일시 이용 불가",
    description: "현재 시스템 문제로 인해 설정된 채팅 모드 이용이 어렵습니다. 다른 모드를 이용해주세요.",
    primaryActionLabel: "확인",
    onPressPrimaryAction: onConfirm,
  });
