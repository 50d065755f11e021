/*
 * Draws the chip that turns user talk on and off, with its hint around it. The hook beside it
 * supplies the press and layout handlers, while the colour and the checked state follow the room's
 * data, so the chip has no state of its own to keep in step. During a save it shows as loading.
 */
import MessagesSquare from "lucide-react-native/icons/messages-square";
import { View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";
import { RoomHint } from "./RoomHint";
import { useRoomHint } from "./useRoomHint";
import { useUserTalkSwitch } from "./useUserTalkSwitch";

export function UserTalkSwitch() {
  const { userTalkEnabled } = usePartyChatDataState();
  const { isSaving, onLayoutUserTalkComponent, onPressToggleUserTalk } = useUserTalkSwitch();
  const { setHasSeenUserTalkTooltip } = usePartyChatStore();
  // Pressing the bubble, or leaving it up long enough, sets the seen flag, after which the hook no
  // longer returns this name.
  const hint = useRoomHint();
  return (
    <View onLayout={onLayoutUserTalkComponent}>
      <RoomHint label="유저톡은 무료예요" visible={hint === "userTalk"} onSeen={setHasSeenUserTalkTooltip}>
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
      </RoomHint>
    </View>
  );
}
