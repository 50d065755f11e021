/*
 * Loads a page of stories from a server-sent path, which getByResourceUrl checks before the
 * request.
 */
import type { StoryPage } from "@/features/content/pages";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import { getByResourceUrl } from "./getByResourceUrl";

export const getStoriesByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<StoryPage>(params);
