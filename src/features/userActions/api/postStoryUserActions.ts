/*
 * Posts an action on a story, with any report fields in the body and the story id in the path.
 */
import type { ContentUserAction } from "@/features/userActions/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ContentUserAction & { storyId: string };

export const postStoryUserActions = ({ storyId, ...body }: Params) =>
  ApiInstance.Tavio.post<void>(apiPath`/stories/${storyId}/story-user-actions`, body);
