import type { MyContentItem } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  /** The profile's `userId`. */
  userProfileId: string;
  sort: string;
  type?: MyContentItem["type"];
};
type Page = { contents: MyContentItem[]; totalCount: number; nextCursor?: string | null };

export const getUserProfileContents = ({ userProfileId, ...params }: Params) =>
  ApiInstance.Tavio.get<Page>(apiPath`/content/${userProfileId}`, { params });
