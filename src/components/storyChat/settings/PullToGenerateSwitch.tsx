import { usePullToGenerateSetting } from "@/features/chat/settings/usePullToGenerateSetting";
import { SettingSwitch } from "./SettingSwitch";

/** Whether a pull at a chat's newest end lets it go on. It holds for all rooms. */
export function PullToGenerateSwitch() {
  const { isEnabled, isBusy, change } = usePullToGenerateSetting();
  return (
    <SettingSwitch
      label="위로 당겨 이어서 진행"
      description="채팅방 끝에서 위로 당기면 페빗를 쓰고 이야기가 이어져요"
      value={isEnabled}
      disabled={isBusy}
      onValueChange={change}
    />
  );
}
