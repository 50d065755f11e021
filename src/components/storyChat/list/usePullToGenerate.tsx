/*
 * Lets a pull on the chat list ask for the next part of the story, and draws the indicator for
 * that pull. The hook combines room data, socket state and the global chat setting into a flag for
 * whether pulling is possible. A pull then goes either straight to the socket action or first
 * through a confirmation dialog, during which the list is held. The indicator component only picks
 * a colour and passes the shared offset on.
 */
import { useState } from "react";
import type { SharedValue } from "react-native-reanimated";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useGetChatGlobalSetting } from "@/features/chat/settings";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { confirmContinue } from "@/features/storyChat/dialogs";
import { shouldAutoPlay } from "@/features/storyChat/messages";
import {
  useEpisodeChatAutoPlayGuideModalStore,
  useEpisodeChatPullToGenerateGuideModalStore,
} from "@/features/storyChat/preferences";
import { Analytics } from "@/services/analytics/Analytics";

/**
 * Both outcomes of a pull share one event name and differ only in status: a completed pull logs
 * success, a released one cancel.
 */
const logPull = (status: "success" | "cancel") =>
  Analytics.logEvent("trigger_try_pull_autoplay", {
    feature_name: "character",
    service_detail: "chat",
    status,
  });

/** Pulling up at the newest message continues the story. */
export function usePullToGenerate() {
  const { characterInfo, editingMessage, sortOrder } = useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { handleAutoPlay, handleContinue } = useEpisodeChatSocketAction();
  const { data: setting } = useGetChatGlobalSetting();
  const [isConfirming, setIsConfirming] = useState(false);

  // The last message decides the route: if shouldAutoPlay is true, handleAutoPlay gets isAutoPlay
  // true and isContinue false; otherwise handleContinue gets the reverse. The two flags are
  // opposites, so exactly one is set per request.
  function generate() {
    const isAutoPlay = shouldAutoPlay(lastMessage);
    (isAutoPlay ? handleAutoPlay : handleContinue)({
      actionType: "pull",
      hasPressedSituationalPrompt: false,
      isAutoPlay,
      isContinue: !isAutoPlay,
      isRecommended: false,
      isReroll: false,
    });
  }

  // Holds the list while confirmContinue is pending. The callback sets both guide stores before it
  // generates, so the auto play guide is settled by the same answer as the pull guide.
  async function confirmFirstPull() {
    setIsConfirming(true);
    await confirmContinue("pull", () => {
      useEpisodeChatPullToGenerateGuideModalStore.getState().setPullToGenerateGuideModal(true);
      useEpisodeChatAutoPlayGuideModalStore.getState().setAutoPlayGuideModal(true);
      generate();
    });
    setIsConfirming(false);
  }

  // Every condition must hold. The setting is compared with false, so while it is still loading
  // and undefined, pulling stays enabled; only an explicit false turns it off.
  const isEnabled =
    streamingStatus === EpisodeChatStreamingStatus.READY &&
    sortOrder === ChatMessageListSortOrder.DESC &&
    !editingMessage &&
    !characterInfo.isProhibited &&
    !hasDisabledChatInput &&
    setting?.isPullToGenerateEnabled !== false;

  return {
    isEnabled,
    /** The list stays pulled while the dialog is open. */
    isHeld: isConfirming,
    // Reads isConfirmed from the store at the moment of the pull instead of subscribing, so the
    // value is current and the hook does not re-render when it changes.
    onPull() {
      logPull("success");
      const { isConfirmed } = useEpisodeChatPullToGenerateGuideModalStore.getState();
      if (isConfirmed) generate();
      else void confirmFirstPull();
    },
    onGiveUp: () => logPull("cancel"),
  };
}

type Props = { offset: SharedValue<number>; height: number };

/** Pull indicator in the colour of the chat model. */
export function EpisodeChatRefreshControl(props: Props) {
  const { colors, isDark } = useColors();
  // A model without styleProperties gives an empty object here, so mainColor is undefined and the
  // indicator falls back to lineGray1.
  const { mainColor } = useEpisodeChatDataState().currentChatModel.styleProperties ?? {};
  return <PullIndicator {...props} color={mainColor?.[isDark ? "dark" : "light"] ?? colors.lineGray1} />;
}
