/*
 * Defines the cache keys and fetchers of both chat settings, so that reading, invalidating and
 * optimistic writes address the same entries.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { getChatDefaultSetting } from "@/features/chat/api/getChatDefaultSetting";
import { getChatGlobalSetting } from "@/features/chat/api/getChatGlobalSetting";

export const chatSettingQueryKeys = createQueryKeys("@chatSetting", {
  getChatDefaultSetting: { queryKey: null, queryFn: getChatDefaultSetting },
  getChatGlobalSetting: { queryKey: null, queryFn: getChatGlobalSetting },
});
