/*
 * Marks the cached defaults of new chats as stale, which refetches them where they are in use.
 */
import type { QueryClient } from "@tanstack/react-query";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";

export const invalidateChatDefaultSetting = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: chatSettingQueryKeys.getChatDefaultSetting.queryKey });
