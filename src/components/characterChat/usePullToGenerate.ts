/*
 * Decides whether the list can be pulled and what a pull does. A pull sends an empty message,
 * which continues the chat; until the reader has agreed once, a dialog comes first. That agreement
 * is kept in the preference store, while local state only tells the list to stay pulled during the
 * dialog.
 */
import { useState } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatStore } from "@/features/characterChat/preferences";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useGetChatGlobalSetting } from "@/features/chat/settings";
import { Analytics } from "@/services/analytics/Analytics";

const EVENT = { feature_name: "single_character", service_detail: "chat" };

/**
 * Success means that the pull went far enough, not that a message was sent: it is logged before
 * the dialog can be declined.
 */
const logPull = (status: "success" | "cancel") =>
  Analytics.logEvent("trigger_try_pull_autoplay", { ...EVENT, status });
const logButton = (type: "confirm" | "cancel") =>
  Analytics.logEvent("click_autoplay_popup_btn", { ...EVENT, action_type: "pull", button_type: type });

/** Pulling up at the newest message continues the chat. */
export function usePullToGenerate({ isBlocked }: { isBlocked: boolean }) {
  const { sortOrder, streamStatus, editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  const { sendMessage } = useCharacterChatLogicAction();
  const { currentChatModel } = useCharacterChatSocket();
  const { data: setting } = useGetChatGlobalSetting();
  const [isConfirming, setIsConfirming] = useState(false);
  const continueChat = () => sendMessage("", { actionType: "pull" });

  async function confirmFirstPull() {
    // Read from the store at the moment of the pull, so the hook doesn't render again when a
    // preference changes.
    const { setHasSeenPebbitDialog, setHasSeenPullToGenerateModal } = useCharacterChatStore.getState();
    // Set before the dialog opens, so that the list is held from the start.
    setIsConfirming(true);
    // The promise is kept instead of awaited here, so that the impression is logged while the
    // dialog is open and not after its answer.
    const answer = Dialog.show({
      title: "이어서 진행하시겠어요?",
      description:
        "채팅방을 위로 당겨 이어서 진행해 보세요.\n채팅 모드에 해당하는 페빗가 소모돼요.\n설정에서 비활성화할 수 있어요.",
      primaryActionLabel: "확인",
      onPressPrimaryAction() {
        // Skipped when the quantity is zero or the model isn't known: the reader then hasn't
        // agreed to a price.
        if (currentChatModel?.pebbitQuantity) setHasSeenPebbitDialog();
        // Stored only on confirmation. After a cancel the next pull asks again.
        setHasSeenPullToGenerateModal();
        continueChat();
        logButton("confirm");
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: () => logButton("cancel"),
    });
    Analytics.logEvent("imp_autoplay_popup", { ...EVENT, action_type: "pull" });
    // Both answers end here, so the list is released after a confirm as well as after a cancel.
    await answer;
    setIsConfirming(false);
  }

  // The newest message must be where the pull happens, hence the sort order. A setting that hasn't
  // loaded is undefined and counts as enabled; only an explicit false turns pulling off.
  const isEnabled =
    streamStatus === "ready" &&
    sortOrder === ChatMessageListSortOrder.DESC &&
    !editingMessageId &&
    !deleteSelectedId &&
    !isBlocked &&
    setting?.isPullToGenerateEnabled !== false;

  return {
    isEnabled,
    /** The list stays pulled while the dialog is open. */
    isHeld: isConfirming,
    onPull() {
      logPull("success");
      const { hasSeenPullToGenerateModal } = useCharacterChatStore.getState();
      // From the second agreed pull on, the message goes out without a question.
      if (hasSeenPullToGenerateModal) continueChat();
      else void confirmFirstPull();
    },
    onGiveUp: () => logPull("cancel"),
  };
}
