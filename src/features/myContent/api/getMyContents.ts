/*
 * Requests one page of the author's works, optionally narrowed by type and visibility.
 */
import type { MyContentItem } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & Partial<Pick<MyContentItem, "type" | "visibility">> & { sort?: string };
/**
 * `nextCursor` can be absent or null as well as a string, so a reader has to allow for both.
 */
type Page = { contents: MyContentItem[]; totalCount: number; nextCursor?: string | null };

export const getMyContents = (params: Params) => ApiInstance.Tavio.get<Page>("/content/me", { params });
