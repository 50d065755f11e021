/*
 * Deletes one summary of a chat, with both ids in the path and no request body.
 */
import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteChatSummariesV2 = ({ chatId, summaryId }: { chatId: string; summaryId: string }) =>
  ApiInstance.TavioGen.delete(chatPath(chatId, apiPath`/summaries/${summaryId}`));
