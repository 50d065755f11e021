import { getChatDefaultSetting } from "@/features/chat/api/getChatDefaultSetting";
import { getChatGlobalSetting } from "@/features/chat/api/getChatGlobalSetting";
import { createQueryKeys } from "@/services/query/createQueryKeys";

export const chatSettingQueryKeys = createQueryKeys("@chatSetting", {
  getChatDefaultSetting: { queryKey: null, queryFn: getChatDefaultSetting },
  getChatGlobalSetting: { queryKey: null, queryFn: getChatGlobalSetting },
});
