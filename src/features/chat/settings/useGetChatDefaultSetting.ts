/*
 * Reads the defaults of new chats through the cache; `enabled` false prevents automatic fetching.
 */
import { useQuery } from "@tanstack/react-query";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";

export const useGetChatDefaultSetting = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({ ...chatSettingQueryKeys.getChatDefaultSetting, enabled });
