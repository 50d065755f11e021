import type { FeedPage } from "@/features/feeds/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

/** The posts of one person. */
export type FeedsParams = { userId: string; sort: string };

export const getFeeds = (params: FeedsParams & CursorParams) =>
  ApiInstance.Tavio.get<FeedPage>("/feeds", { params });
