import ArrowUpFromLine from "lucide-react-native/icons/arrow-up-from-line";
import { usePullToGenerateSetting } from "@/features/chat/settings";
import { ChatRoomSettingItemMenu } from "./ChatRoomSettingItemMenu";

/** Whether a pull at a chat's newest end lets it go on. It holds for all rooms. */
export function PullToGenerateRow() {
  const { isEnabled, change } = usePullToGenerateSetting();
  return (
    <ChatRoomSettingItemMenu
      type="toggle"
      title="위로 당겨 이어서 진행"
      Icon={ArrowUpFromLine}
      value={isEnabled}
      onPress={change}
    />
  );
}
