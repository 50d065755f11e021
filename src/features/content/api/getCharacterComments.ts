import type { CommentListPage } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  characterId: string;
  /** A field and a direction. */
  sort: string;
  /** Only the replies of this comment. */
  parentId?: string;
};

export const getCharacterComments = ({ characterId, ...params }: Params) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/characters/${characterId}/comments`, { params });
