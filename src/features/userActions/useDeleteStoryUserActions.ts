/*
 * Binds the shared mutation to stories in undo mode: `action` names what is taken back.
 */
import { storyActions } from "./kinds";
import { useUserActionMutation } from "./useUserActionMutation";

export const useDeleteStoryUserActions = () => useUserActionMutation(storyActions, true);
