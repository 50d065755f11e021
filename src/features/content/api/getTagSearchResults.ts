/*
 * Searches by tag, page by page with a cursor; the text to look for is required.
 */
import type { TagSearchPage } from "@/features/search/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getTagSearchResults = (params: CursorParams & { query: string }) =>
  ApiInstance.Tavio.get<TagSearchPage>("/content/search/tag", { params });
