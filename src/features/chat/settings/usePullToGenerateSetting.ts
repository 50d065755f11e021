import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useGetChatGlobalSetting } from "./useGetChatGlobalSetting";
import { usePostChatGlobalSetting } from "./usePostChatGlobalSetting";

/** Whether a pull at a chat's newest end lets it go on. It holds for all rooms. */
export function usePullToGenerateSetting() {
  const { data: setting } = useGetChatGlobalSetting();
  const { mutateAsync: save, isPending } = usePostChatGlobalSetting();
  const { handleErrorWithToast } = useApiErrorHandler();
  return {
    isEnabled: setting?.isPullToGenerateEnabled !== false,
    change(isPullToGenerateEnabled: boolean) {
      // A failure is told also to a reader who has gone back to the room meanwhile.
      if (!isPending) void save({ isPullToGenerateEnabled }).catch(handleErrorWithToast);
    },
  };
}
