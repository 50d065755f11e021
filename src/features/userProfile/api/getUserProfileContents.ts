/*
 * Fetches one page of a user's works. The id taken from `userProfileId` goes into the path, while
 * sort, optional category and cursor values go into the query string.
 */
import type { ContentSearchPage } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  /** The profile's `userId`. */
  userProfileId: string;
  sort: string;
  type?: ContentCategory;
};

export const getUserProfileContents = ({ userProfileId, ...params }: Params) =>
  ApiInstance.Tavio.get<ContentSearchPage>(apiPath`/content/${userProfileId}`, { params });
