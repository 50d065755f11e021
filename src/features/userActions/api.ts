/*
 * Adds and removes user actions on characters and stories, and sets a character's comment block.
 * The post and patch calls split the id off for the path and send the rest as the body. The delete
 * calls send no body: the action to remove is the last segment of the path.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { ContentUserAction, UserAction } from "./records";

export const deleteCharacterUserActions = ({
  characterId,
  action,
}: {
  characterId: string;
  action: UserAction;
}) => ApiInstance.Tavio.delete<void>(apiPath`/characters/${characterId}/character-user-actions/${action}`);

export const deleteStoryUserActions = ({ storyId, action }: { storyId: string; action: UserAction }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/stories/${storyId}/story-user-actions/${action}`);

type PatchCharacterCommentBlockParams = { characterId: string; isCommentBlocked: boolean };

/**
 * `isCommentBlocked` is the one field left for the body, so the same call blocks and unblocks.
 */
export const patchCharacterCommentBlock = ({ characterId, ...body }: PatchCharacterCommentBlockParams) =>
  ApiInstance.Tavio.patch<void>(apiPath`/characters/${characterId}/comment-block`, body);

type PostCharacterUserActionsParams = ContentUserAction & { characterId: string };

export const postCharacterUserActions = ({ characterId, ...body }: PostCharacterUserActionsParams) =>
  ApiInstance.Tavio.post<void>(apiPath`/characters/${characterId}/character-user-actions`, body);

type PostStoryUserActionsParams = ContentUserAction & { storyId: string };

export const postStoryUserActions = ({ storyId, ...body }: PostStoryUserActionsParams) =>
  ApiInstance.Tavio.post<void>(apiPath`/stories/${storyId}/story-user-actions`, body);
