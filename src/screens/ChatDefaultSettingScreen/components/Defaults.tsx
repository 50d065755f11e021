/*
 * Lists the default settings for new story chats as label and value rows. The caller passes a
 * loaded setting, from which useDefaultEntries derives the value and press action of the first
 * three rows. The profile row reads the profile list directly, and the shortcut row has no value
 * and just navigates.
 */
import { ScrollView } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { Typo } from "@/components/common/design/Typo";
import { PullToGenerateSwitch } from "@/components/storyChat/settings/PullToGenerateSwitch";
import { SettingRow } from "@/components/storyChat/settings/SettingRow";
import type { ChatDefaultSetting } from "@/features/chat/records";
import { useGetCharacterChatProfiles } from "@/features/chatProfiles/useGetCharacterChatProfiles";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useDefaultEntries } from "./useDefaultEntries";

export function Defaults({ setting }: { setting: ChatDefaultSetting }) {
  const navigation = useRootNavigation();
  // Each entry pairs a display value with an open action, so the rows hold no logic of their own.
  const { mode, maxOutput, note } = useDefaultEntries(setting);
  // With no representative profile in the list, the optional chaining leaves the row's value
  // undefined.
  const { chatProfiles } = useGetCharacterChatProfiles();
  return (
    <ScrollView>
      <Typo size="sm" leading="paragraph" fontColor="lineGray2" ph={20} pv={12}>
        새로 시작하는 스토리 채팅방에 적용돼요. 이미 있는 채팅방은 그 방의 설정에서 바꿀 수 있어요.
      </Typo>
      <SettingRow label="대화 모드" value={mode.value} onPress={mode.open} />
      <SettingRow label="최대 출력량" value={maxOutput.value} onPress={maxOutput.open} />
      <SettingRow label="유저 노트" value={note.value} onPress={note.open} />
      <SettingRow
        label="대화 프로필"
        value={chatProfiles.find(({ isRepresentative }) => isRepresentative)?.name}
        onPress={() => navigation.navigate("ChatProfileSettingScreen")}
      />
      <Divider mv={8} />
      <PullToGenerateSwitch />
      <SettingRow label="내 단축어" onPress={() => navigation.navigate("ShortcutListScreen")} />
    </ScrollView>
  );
}
