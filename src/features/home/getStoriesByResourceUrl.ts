import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import { getByResourceUrl } from "./getByResourceUrl";
import type { StoryPage } from "./pages";

export const getStoriesByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<StoryPage>(params);
