/*
 * Describes stories and characters to the shared action mutation, so that it needs no branches by
 * kind. `idName` has to match the id parameter of `send` and `undo`, because the mutation passes
 * its variables on under that name.
 */
import { characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { deleteCharacterUserActions } from "./api/deleteCharacterUserActions";
import { deleteStoryUserActions } from "./api/deleteStoryUserActions";
import { postCharacterUserActions } from "./api/postCharacterUserActions";
import { postStoryUserActions } from "./api/postStoryUserActions";
import type { UserActionKind } from "./useUserActionMutation";

export const storyActions: UserActionKind<"storyId"> = {
  idName: "storyId",
  // Has to equal the key the story is cached under, or the update after an action finds no record.
  getRecordKey: (id) => homeQueryKeys.getStory(id).queryKey,
  likedList: "getLikedStories",
  blockedText: "스토리가 차단되었어요",
  send: postStoryUserActions,
  undo: deleteStoryUserActions,
};

export const characterActions: UserActionKind<"characterId"> = {
  idName: "characterId",
  getRecordKey: (id) => characterQueryKeys.getCharacter(id).queryKey,
  likedList: "getLikedCharacters",
  blockedText: "캐릭터가 차단되었어요",
  send: postCharacterUserActions,
  undo: deleteCharacterUserActions,
};
