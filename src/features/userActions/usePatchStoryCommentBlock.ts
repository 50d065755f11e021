/*
 * Binds the shared comment-block mutation to stories, using the story patch request and no screen
 * name.
 */
import { patchStory } from "@/features/content/api";
import { storyActions } from "./kinds";
import { useCommentBlockMutation } from "./useCommentBlockMutation";

const { idName, getRecordKey } = storyActions;

export const usePatchStoryCommentBlock = () =>
  useCommentBlockMutation({ idName, getRecordKey, send: patchStory });
