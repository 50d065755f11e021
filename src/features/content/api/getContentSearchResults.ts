/*
 * Searches content page by page, following a cursor.
 */
import type { ContentSearchPage } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

/**
 * Only type is required besides the cursor's fields; words, tag and order can each be left out.
 */
type Params = CursorParams & { query?: string; tag?: string; sort?: string; type: ContentCategory };

export const getContentSearchResults = (params: Params) =>
  ApiInstance.Tavio.get<ContentSearchPage>("/content/search", { params });
