import type { SearchPage } from "@/features/content/pages";
import type { Character, Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & { query?: string; sort?: string; tag?: string; type: "story" | "character" };

export const getContentSearchResults = (params: Params) =>
  ApiInstance.Tavio.get<SearchPage & { contents: (Story | Character)[] }>("/content/search", { params });
