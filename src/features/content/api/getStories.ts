import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & {
  isPartyChatUsed?: true;
  isOriginal?: true;
  /** A field and a direction, as in "likeCount.desc". */
  sort?: string;
  /** The guest's audience; the server knows that of signed-in people. */
  target?: string;
};

export const getStories = (params: Params) =>
  ApiInstance.Tavio.get<{ stories?: Story[]; nextCursor?: string | null }>("/stories", { params });
