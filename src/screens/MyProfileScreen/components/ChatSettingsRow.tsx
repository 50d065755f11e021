/*
 * Renders a settings row that logs the press and then opens the chat defaults screen.
 */
import { SettingRow } from "@/components/storyChat/settings/SettingRow";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export function ChatSettingsRow() {
  const navigation = useRootNavigation();
  return (
    <SettingRow
      label="채팅방 설정"
      onPress={() => {
        // Shares its event name with logChatDefaultSettingsClick but sends "common" where that one
        // sends "character".
        Analytics.logEvent("click_chat_default_settings", {
          feature_name: "common",
          service_detail: "my_page",
        });
        navigation.navigate("ChatDefaultSettingScreen");
      }}
    />
  );
}
