import Menu from "lucide-react-native/icons/menu";
import { ChatHeaderView } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

type Props = GuestVisit & {
  character?: Character;
  availableModels: ChatModel[];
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
            onBeforeOpenModelSelect();
            return true;
          }}
          onPressModel={onPressModel}
        />
      )}
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="채팅방 설정"
        hitSlop={hitSlop.small}
        color="lineGray1"
        width={24}
        onPress={() => {
          const visit = { characterId, funnelId, featureName: "single_character" };
          logGateEvent("click_single_character_chat_menu_btn", visit);
          navigation.navigate("CharacterChatSettingScreen", { characterId });
        }}
      >
        <Menu />
      </ThemedIcon.Pressable>
    </ChatHeaderView>
  );
}
