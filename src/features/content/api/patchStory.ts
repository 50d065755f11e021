/*
 * Sends a partial update of one story: the id goes into the path, the other given fields into the
 * body.
 */
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { storyId: string; fanfic?: object } & Partial<Pick<Story, "isCommentBlocked" | "visibility">>;

/** Changes some of an own story. */
export const patchStory = ({ storyId, ...body }: Params) =>
  ApiInstance.Tavio.patch<void>(apiPath`/stories/${storyId}/v2`, body);
