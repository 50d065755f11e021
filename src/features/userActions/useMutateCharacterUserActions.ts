/*
 * Binds the shared mutation to characters with undo left off, so actions are sent.
 */
import { characterActions } from "./kinds";
import { useUserActionMutation } from "./useUserActionMutation";

export const useMutateCharacterUserActions = () => useUserActionMutation(characterActions);
