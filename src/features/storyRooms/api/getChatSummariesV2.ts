/*
 * Fetches one page of a room's summaries, narrowed by `type` and `filter`. The V1 calls use the
 * same path, so the parameters are what sets this request apart.
 */
import type { ChatSummaryV2Page } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";
import { chatPath } from "./chatPath";

type Params = CursorParams & {
  chatId: string;
  type: "longTerm" | "shortTerm" | "relationship" | "goal";
  filter: "all" | "createdByUser";
  orderBy?: "newest" | "oldest";
};

export const getChatSummariesV2 = ({ chatId, ...params }: Params) =>
  ApiInstance.TavioGen.get<ChatSummaryV2Page>(chatPath(chatId, "/summaries"), { params });
