/*
 * Takes back a user's action on a story; the action's name is part of the path, so no body is
 * sent.
 */
import type { UserAction } from "@/features/userActions/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteStoryUserActions = ({ storyId, action }: { storyId: string; action: UserAction }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/stories/${storyId}/story-user-actions/${action}`);
