/*
 * Replaces the summary text of a chat and hands an optional axios config on, so callers can add
 * request settings.
 */
import type { AxiosRequestConfig } from "axios";
import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";

type Change = { chatId: string; summary: string };

export const putChatRoomSummaryV1 = ({ chatId, ...body }: Change, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.put(chatPath(chatId, "/summaries"), body, options);
