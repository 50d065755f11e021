/*
 * Deletes several summaries of a chat in one request, whose body carries their ids through `data`.
 */
import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";

type Deletion = { chatId: string; summaryIds: string[] };

export const deleteMultipleChatSummariesV2 = ({ chatId, summaryIds }: Deletion) =>
  ApiInstance.TavioGen.delete(chatPath(chatId, "/summaries"), { data: { summaryIds } });
