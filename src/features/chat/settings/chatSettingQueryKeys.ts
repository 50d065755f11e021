import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getChatDefaultSetting } from "./getChatDefaultSetting";
import { getChatGlobalSetting } from "./getChatGlobalSetting";

export const chatSettingQueryKeys = createQueryKeys("@chatSetting", {
  getChatDefaultSetting: { queryKey: null, queryFn: getChatDefaultSetting },
  getChatGlobalSetting: { queryKey: null, queryFn: getChatGlobalSetting },
});
