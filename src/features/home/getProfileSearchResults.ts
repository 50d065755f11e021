import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import type { SearchPage } from "./pages";

export const getProfileSearchResults = (params: CursorParams & { query: string; sort?: string }) =>
  ApiInstance.Tavio.get<SearchPage & { profiles: UserProfile[] }>("/profiles/search", { params });
