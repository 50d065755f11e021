import type { CommentListPage } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  feedId: string;
  /** A field and a direction. */
  sort: string;
  /** Only the replies of this comment. */
  parentId?: string;
};

export const getFeedComments = ({ feedId, ...params }: Params) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/feeds/${feedId}/comments`, { params });
