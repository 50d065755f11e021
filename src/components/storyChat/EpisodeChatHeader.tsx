/*
 * Fills the room's header with the back button, the title, the model selection and the settings
 * button. State comes from the room's data, action and socket contexts, while back and settings
 * presses are logged through a shared hook. An expanded input blocks both of those presses. The
 * settings button also shows whether there is news, and both it and the model selection can have a
 * tooltip hanging below.
 */
import { StyleSheet, View } from "react-native";
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { PlayGuideTooltip, useTipQueue } from "@/components/chat/PlayGuide";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useGetCollectedEndingsNewStatus } from "@/features/collectedEndings/queries";
import { useGetStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { useHasNewUpdate } from "@/features/contentUpdate/updateInfo";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useEpisodeChatStore } from "@/features/storyChat/preferences";
import { useGetEpisodeChat } from "@/features/storyChat/queries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Whether the room's settings have new images, new endings or an update. */
function useHasNewNotification(): boolean {
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const storyId = characterInfo.characterId;
  // The query may have no chat yet, in which case the hook is given undefined as the update info.
  const hasNewUpdate = useHasNewUpdate(chatId, useGetEpisodeChat(chatId).chat?.updateInfo);
  const hasNewImages = useGetStoryCollectedImagesNewStatus({ storyId });
  const { hasNew: hasNewEndings } = useGetCollectedEndingsNewStatus({ storyId });
  // The three hooks are called above and joined here. Called inside this expression, the later
  // ones would be skipped whenever an earlier one was true, which breaks React's rule that hooks
  // run in the same order on each render.
  return hasNewImages || hasNewEndings || hasNewUpdate;
}

/**
 * A `top` of 100% puts the tooltip right below the view around its button. Being absolute, it
 * takes no space in the header's row.
 */
const styles = StyleSheet.create({
  tooltip: { position: "absolute", top: "100%", right: 0, width: 220, alignItems: "flex-end", zIndex: 3 },
});

function ModelSelect() {
  const { chatModels, currentChatModel } = useEpisodeChatDataState();
  // Whether the sheet is open is kept in the room's context and not in this component, so other
  // parts of the room can read or change it.
  const { isModelSelectBottomSheetVisible } = useEpisodeChatActionState();
  const { onPressModel, onPressModelSelect, setIsModelSelectBottomSheetVisible } = useEpisodeChatAction();
  const hasSeenTooltip = useEpisodeChatStore((state) => state.hasSeenModelTooltip);
  const setHasSeenTooltip = useEpisodeChatStore((state) => state.setHasSeenModelTooltip);
  // Being unseen is not enough for the tip to show: it enters the queue as "model", and the
  // queue's answer decides.
  const isTipShown = useTipQueue("model", !hasSeenTooltip);
  return (
    <View>
      <ChatModelSelectBottomSheet
        availableModels={chatModels}
        currentModelId={currentChatModel._id}
        isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
        setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
        enableDynamicSizing={false}
        onBeforeOpen={onPressModelSelect}
        onPressModel={onPressModel}
      />
      {isTipShown && (
        <View style={styles.tooltip}>
          <Tooltip content="페빗 개수를 확인해 주세요" position="top-right" onClose={setHasSeenTooltip} />
        </View>
      )}
    </View>
  );
}

function MenuButton() {
  const navigation = useRootNavigation();
  // Without a selected starting set, or with one that has no play guide, the tooltip below the
  // button is told that there is none.
  const { baseSetId = "", characterInfo, chatId, selectedStartingSet } = useEpisodeChatDataState();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { isInputExpanded } = useEpisodeChatActionState();
  const { logClickCharacterChatMenuBtn } = useLogEpisodeChatEvent();
  // The button and the click event use this same value, so the log tells what the user saw when
  // pressing.
  const hasNewNotification = useHasNewNotification();

  function openSettings() {
    const isReady = streamingStatus === EpisodeChatStreamingStatus.READY;
    // Presses are dropped while the input is expanded, for a prohibited character and in any
    // streaming status but READY. The log call stands after this check, so dropped presses leave
    // no event.
    if (isInputExpanded || characterInfo.isProhibited || !isReady) return;
    logClickCharacterChatMenuBtn({ hasNewNotification });
    navigation.push("EpisodeChatSettingScreen", { baseSetId, characterInfo, chatId });
  }

  return (
    <View>
      <ChatMenuButton hasNews={hasNewNotification} onPress={openSettings} />
      <View style={styles.tooltip}>
        <PlayGuideTooltip hasPlayGuide={Boolean(selectedStartingSet?.playGuide)} />
      </View>
    </View>
  );
}

export function EpisodeChatHeader() {
  const navigation = useRootNavigation();
  const { title } = useEpisodeChatDataState();
  const { isInputExpanded } = useEpisodeChatActionState();
  const { onPressCharacterInfo } = useEpisodeChatAction();
  const { logClickCharacterBackBtn } = useLogEpisodeChatEvent();
  return (
    <ChatHeaderView
      title={title}
      onPressBack={() => {
        // Returns before the log call, so a press that does not leave the room is not counted as
        // one that does.
        if (isInputExpanded) return;
        logClickCharacterBackBtn();
        navigation.goBack();
      }}
      onPressTitle={onPressCharacterInfo}
    >
      <ModelSelect />
      <MenuButton />
    </ChatHeaderView>
  );
}
