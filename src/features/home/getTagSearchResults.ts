import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import type { SearchPage } from "./pages";

export type FoundTag = { name: string; count: number };

export const getTagSearchResults = (params: CursorParams & { query: string }) =>
  ApiInstance.Tavio.get<SearchPage & { tags: FoundTag[] }>("/content/search/tag", { params });
