/*
 * Binds the shared mutation to stories with undo left off, so actions are sent.
 */
import { storyActions } from "./kinds";
import { useUserActionMutation } from "./useUserActionMutation";

export const useMutateStoryUserActions = () => useUserActionMutation(storyActions);
