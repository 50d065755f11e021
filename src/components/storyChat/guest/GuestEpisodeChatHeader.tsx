/*
 * Builds the header of a guest's room preview, with a title, a model selector and a menu button.
 * The selector's visibility is owned by the parent, which gets each change through the setter. The
 * menu button logs its press and then opens the story's chat settings.
 */
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import type { ChatModel } from "@/features/chat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

type Props = GuestVisit & {
  title: string;
  baseSetId?: string;
  availableModels: ChatModel[];
  /**
   * While this is undefined the model selector is left out, as it needs a current model id; the
   * menu button remains.
   */
  defaultModel?: ChatModel;
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  onBeforeOpenModelSelect: () => void;
  onPressModel: (model: ChatModel) => void;
  onPressTitle: () => void;
};

export function GuestEpisodeChatHeader({
  title,
  characterId,
  funnelId,
  baseSetId = "",
  availableModels,
  defaultModel,
  isModelSelectBottomSheetVisible,
  setIsModelSelectBottomSheetVisible,
  onBeforeOpenModelSelect,
  onPressModel,
  onPressTitle,
}: Props) {
  const navigation = useRootNavigation();
  return (
    <ChatHeaderView title={title} onPressBack={navigation.goBack} onPressTitle={onPressTitle}>
      {defaultModel && (
        <ChatModelSelectBottomSheet
          availableModels={availableModels}
          currentModelId={defaultModel._id}
          isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
          setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
          enableDynamicSizing={false}
          onBeforeOpen={() => {
            // The parent's hook runs before the sheet opens. It returns nothing, so the result
            // handed to the sheet is a constant true.
            onBeforeOpenModelSelect();
            return true;
          }}
          onPressModel={onPressModel}
        />
      )}
      <ChatMenuButton
        onPress={() => {
          // Logged before navigating, so the event is recorded from the preview. The characterId
          // also serves as the settings screen's storyId.
          logGateEvent("click_character_chat_menu_btn", { characterId, funnelId });
          navigation.push("EpisodeChatSettingScreen", { baseSetId, storyId: characterId });
        }}
      />
    </ChatHeaderView>
  );
}
