import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useGetChatGlobalSetting } from "@/features/chat/settings/useGetChatGlobalSetting";
import { usePostChatGlobalSetting } from "@/features/chat/settings/usePostChatGlobalSetting";
import { SettingSwitch } from "./SettingSwitch";

/** Whether a pull at a chat's newest end lets it go on. It holds for all rooms. */
export function PullToGenerateSwitch() {
  const { data: setting } = useGetChatGlobalSetting();
  const { mutateAsync: save, isPending } = usePostChatGlobalSetting();
  const { handleErrorWithToast } = useApiErrorHandler();
  return (
    <SettingSwitch
      label="당겨서 이어서 진행"
      description="채팅방 끝에서 위로 당기면 페빗을 쓰고 이야기가 이어져요"
      value={setting?.isPullToGenerateEnabled !== false}
      disabled={!setting || isPending}
      onValueChange={(isPullToGenerateEnabled) =>
        // Also for a reader who has gone back to the room meanwhile.
        save({ isPullToGenerateEnabled }).catch(handleErrorWithToast)
      }
    />
  );
}
