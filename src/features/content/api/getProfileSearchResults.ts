import type { SearchPage } from "@/features/content/pages";
import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getProfileSearchResults = (params: CursorParams & { query: string; sort?: string }) =>
  ApiInstance.Tavio.get<SearchPage & { profiles: UserProfile[] }>("/profiles/search", { params });
