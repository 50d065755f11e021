/*
 * Fills the chat header with a title, a back button and either the room's actions or a cancel
 * button. deleteSelectedId from the logic context decides which: null shows the model picker and
 * the settings button, an id shows cancel, and pressing that sets it back to null. Room data comes
 * from the socket context, selection and sheet state from the logic context, so the header must
 * render inside both providers.
 */
import { StyleSheet, View } from "react-native";
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { PlayGuideTooltip } from "@/components/chat/PlayGuide";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { hitSlop } from "@/components/common/layouts/layout";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useGetCharacterCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { useHasNewUpdate } from "@/features/contentUpdate/updateInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Absolute, so the tooltip takes no space in the header: its top edge lies 30 points below that of
 * the menu button's wrapper, and its content is aligned to the end side.
 */
const styles = StyleSheet.create({
  tooltip: { position: "absolute", top: 30, right: 5, width: 220, alignItems: "flex-end", zIndex: 999 },
});

function ModelSelect() {
  const { availableModels } = useCharacterChatSocket();
  const { chatModelId, isModelSelectBottomSheetVisible } = useCharacterChatLogic();
  const { onPressModel, onPressModelSelect, setIsModelSelectBottomSheetVisible } =
    useCharacterChatLogicAction();
  // The sheet needs a current model id, so nothing is rendered until the logic context has one.
  if (!chatModelId) return null;
  return (
    <ChatModelSelectBottomSheet
      availableModels={availableModels}
      currentModelId={chatModelId}
      isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
      setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
      enableDynamicSizing={false}
      onBeforeOpen={onPressModelSelect}
      onPressModel={onPressModel}
    />
  );
}

function SettingsButton() {
  const navigation = useRootNavigation();
  const { character, chat } = useCharacterChatSocket();
  const hasNewImages = useGetCharacterCollectedImagesNewStatus({ characterId: character._id });
  const hasNewUpdate = useHasNewUpdate(chat._id, chat.updateInfo);
  // One flag for two sources: new collected images or a new content update is enough. The same
  // value drives the menu button and the logged event, so the log matches what the user saw.
  const hasNews = hasNewImages || hasNewUpdate;

  function openSettings() {
    Analytics.logEvent("click_single_character_chat_menu_btn", {
      character_id: character._id,
      character_name: character.name,
      chat_id: chat._id,
      feature_name: "single_character",
      is_new_update: hasNews,
      is_owner: character.isMyContent,
      service_detail: "chat",
      visibility: character.visibility,
    });
    navigation.push("CharacterChatSettingScreen", { characterId: character._id, chatId: chat._id });
  }

  return (
    <View>
      <ChatMenuButton hasNews={hasNews} onPress={openSettings} />
      <View style={styles.tooltip}>
        <PlayGuideTooltip hasPlayGuide={Boolean(character.playGuide)} />
      </View>
    </View>
  );
}

/** While a message is selected for deletion, the only button is "cancel". */
export function CharacterChatHeader() {
  const navigation = useRootNavigation();
  const { character, chat } = useCharacterChatSocket();
  const { deleteSelectedId } = useCharacterChatLogic();
  const { setDeleteSelectedId } = useCharacterChatLogicAction();
  // The || fallback also covers an empty title, which ?? would let through. A chat without a title
  // of its own is headed by the character's name.
  return (
    <ChatHeaderView
      title={chat.title || character.name}
      titleWeight="semibold"
      onPressBack={navigation.goBack}
    >
      {deleteSelectedId === null ? (
        <>
          <ModelSelect />
          <SettingsButton />
        </>
      ) : (
        <Pressable role="button" hitSlop={hitSlop.medium} onPress={() => setDeleteSelectedId(null)}>
          <Typo weight="medium">취소</Typo>
        </Pressable>
      )}
    </ChatHeaderView>
  );
}
