/*
 * Draws the chat header for a guest, with a back button, a model picker and a menu button that
 * opens the character's settings. Visibility of the picker is controlled by the parent, which also
 * handles the chosen model.
 */
import { ChatHeaderView } from "@/components/chat/ChatHeaderView";
import { ChatMenuButton } from "@/components/chat/ChatMenuButton";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

/**
 * The visit ids are required separately from `character`, which may be undefined; the title is
 * then empty.
 */
type Props = GuestVisit & {
  character?: Character;
  availableModels: ChatModel[];
  /**
   * Supplies the id marked as current in the picker; without it the picker is left out.
   */
  defaultModel?: ChatModel;
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  onBeforeOpenModelSelect: () => void;
  onPressModel: (model: ChatModel) => void;
};

export function GuestChatHeader({
  character,
  characterId,
  funnelId,
  availableModels,
  defaultModel,
  isModelSelectBottomSheetVisible,
  setIsModelSelectBottomSheetVisible,
  onBeforeOpenModelSelect,
  onPressModel,
}: Props) {
  const navigation = useRootNavigation();
  return (
    <ChatHeaderView title={character?.name ?? ""} titleWeight="semibold" onPressBack={navigation.goBack}>
      {defaultModel && (
        <ChatModelSelectBottomSheet
          availableModels={availableModels}
          currentModelId={defaultModel._id}
          isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
          setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
          enableDynamicSizing={false}
          onBeforeOpen={() => {
            // Lets the parent act before the sheet opens. Its result is dropped, and the sheet
            // gets true each time.
            onBeforeOpenModelSelect();
            return true;
          }}
          onPressModel={onPressModel}
        />
      )}
      <ChatMenuButton
        onPress={() => {
          // Uses the id from the props, so logging and navigation don't depend on a loaded
          // character.
          const visit = { characterId, funnelId, featureName: "single_character" };
          logGateEvent("click_single_character_chat_menu_btn", visit);
          navigation.navigate("CharacterChatSettingScreen", { characterId });
        }}
      />
    </ChatHeaderView>
  );
}
