/*
 * Marks the cached settings for all rooms as stale, which refetches them where they are in use.
 */
import type { QueryClient } from "@tanstack/react-query";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";

export const invalidateChatGlobalSetting = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: chatSettingQueryKeys.getChatGlobalSetting.queryKey });
