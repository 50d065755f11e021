/*
 * Binds the shared comment-block mutation to characters, handing it their id name, record key and
 * request plus the caller's screen name.
 */
import { patchCharacterCommentBlock } from "./api/patchCharacterCommentBlock";
import { characterActions } from "./kinds";
import { useCommentBlockMutation } from "./useCommentBlockMutation";

const { idName, getRecordKey } = characterActions;

export const usePatchCharacterCommentBlock = (screenName: string) =>
  useCommentBlockMutation({ idName, getRecordKey, send: patchCharacterCommentBlock, screenName });
