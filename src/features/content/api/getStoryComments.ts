import type { CommentListPage } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  storyId: string;
  /** A field and a direction. */
  sort: string;
  /** Only the replies of this comment. */
  parentId?: string;
};

export const getStoryComments = ({ storyId, ...params }: Params) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/stories/${storyId}/comments`, { params });
