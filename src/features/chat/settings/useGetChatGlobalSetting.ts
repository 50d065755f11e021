/*
 * Reads the settings for all rooms through the shared cache entry.
 */
import { useQuery } from "@tanstack/react-query";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";

export const useGetChatGlobalSetting = () => useQuery(chatSettingQueryKeys.getChatGlobalSetting);
