import MessagesSquare from "lucide-react-native/icons/messages-square";
import { View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useUserTalkSwitch } from "./useUserTalkSwitch";

export function UserTalkSwitch() {
  const { userTalkEnabled } = usePartyChatDataState();
  const { isSaving, onLayoutUserTalkComponent, onPressToggleUserTalk } = useUserTalkSwitch();
  return (
    <View onLayout={onLayoutUserTalkComponent}>
      <Chip
        size="small"
        variant={userTalkEnabled ? "primary" : "outline"}
        state={isSaving ? "loading" : "default"}
        leftIcon={MessagesSquare}
        label="유저톡"
        role="switch"
        aria-checked={userTalkEnabled}
        onPress={onPressToggleUserTalk}
      />
    </View>
  );
}
