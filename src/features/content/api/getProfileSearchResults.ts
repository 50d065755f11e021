/*
 * Searches profiles by a required query, page by page with a cursor; the order can be left out.
 */
import type { ProfileSearchPage } from "@/features/search/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getProfileSearchResults = (params: CursorParams & { query: string; sort?: string }) =>
  ApiInstance.Tavio.get<ProfileSearchPage>("/profiles/search", { params });
