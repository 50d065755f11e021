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

const logPull = (status: "success" | "cancel") =>
  Analytics.logEvent("trigger_try_pull_autoplay", { ...EVENT, status });
const logButton = (type: "confirm" | "cancel") =>
  Analytics.logEvent("click_autoplay_popup_btn", { ...EVENT, action_type: "pull", button_type: type });

/** Pulling the room up at its newest end lets the character go on. */
export function usePullToGenerate({ isBlocked }: { isBlocked: boolean }) {
  const { sortOrder, streamStatus, editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  const { sendMessage } = useCharacterChatLogicAction();
  const { currentChatModel } = useCharacterChatSocket();
  const { data: setting } = useGetChatGlobalSetting();
  const [isAsking, setIsAsking] = useState(false);
  const goOn = () => sendMessage("", { actionType: "pull" });

  /** However the question is closed, the list lets go. */
  async function ask() {
    const { setHasSeenPebbitDialog, setHasSeenPullToGenerateModal } = useCharacterChatStore.getState();
    setIsAsking(true);
    const answer = Dialog.show({
      title: "이어서 진행하시겠어요?",
      description:
        "채팅방을 위로 당겨 이어서 진행해 보세요.\n채팅 모드에 해당하는 페빗가 소모돼요.\n설정에서 비활성화할 수 있어요.",
      primaryActionLabel: "확인",
      onPressPrimaryAction() {
        if (currentChatModel?.pebbitQuantity) setHasSeenPebbitDialog();
        setHasSeenPullToGenerateModal();
        goOn();
        logButton("confirm");
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: () => logButton("cancel"),
    });
    Analytics.logEvent("imp_autoplay_popup", { ...EVENT, action_type: "pull" });
    await answer;
    setIsAsking(false);
  }

  const isEnabled =
    streamStatus === "ready" &&
    sortOrder === ChatMessageListSortOrder.DESC &&
    !editingMessageId &&
    !deleteSelectedId &&
    !isBlocked &&
    setting?.isPullToGenerateEnabled !== false;

  return {
    isEnabled,
    /** The question keeps the list pulled. */
    isHeld: isAsking,
    onPull() {
      logPull("success");
      const { hasSeenPullToGenerateModal } = useCharacterChatStore.getState();
      if (hasSeenPullToGenerateModal) goOn();
      else void ask();
    },
    onGiveUp: () => logPull("cancel"),
  };
}
