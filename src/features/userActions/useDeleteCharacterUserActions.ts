/*
 * Binds the shared mutation to characters in undo mode: `action` names what is taken back.
 */
import { characterActions } from "./kinds";
import { useUserActionMutation } from "./useUserActionMutation";

export const useDeleteCharacterUserActions = () => useUserActionMutation(characterActions, true);
