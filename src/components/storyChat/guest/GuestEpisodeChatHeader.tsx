import Menu from "lucide-react-native/icons/menu";
import { ChatHeaderView } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import type { ChatModel } from "@/features/chat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

type Props = GuestVisit & {
  title: string;
  baseSetId?: string;
  availableModels: ChatModel[];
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
          logGateEvent("click_character_chat_menu_btn", { characterId, funnelId });
          navigation.push("EpisodeChatSettingScreen", { baseSetId, storyId: characterId });
        }}
      >
        <Menu />
      </ThemedIcon.Pressable>
    </ChatHeaderView>
  );
}
