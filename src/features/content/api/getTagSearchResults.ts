import type { SearchPage } from "@/features/content/pages";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export type FoundTag = { name: string; count: number };

export const getTagSearchResults = (params: CursorParams & { query: string }) =>
  ApiInstance.Tavio.get<SearchPage & { tags: FoundTag[] }>("/content/search/tag", { params });
