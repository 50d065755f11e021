/*
 * Changes the title and text of one summary. Both ids go into the path, so the body holds just the
 * texts.
 */
import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Change = { chatId: string; summaryId: string; title: string; summary: string };

export const patchChatSummariesV2 = ({ chatId, summaryId, ...body }: Change) =>
  ApiInstance.TavioGen.patch(chatPath(chatId, apiPath`/summaries/${summaryId}`), body);
