/*
 * Describes the comment thread of a character: where its answers are cached, how they are
 * requested, and what its creator and events are called. Nothing is requested until a caller runs
 * one of the returned queries.
 */
import { getCharacter, getCharacterComment, getPinnedCharacterComment } from "@/features/content/api";
import { characterInfiniteQueries, characterQueryKeys } from "@/features/content/characterQueries";
import type { CommentThread } from "./records";

export function getCharacterThread(characterId: string): CommentThread {
  // Shared with `getSubject`, so the subject is read from the same cache entry that callers update
  // through `recordKey`.
  const { queryKey: recordKey } = characterQueryKeys.getCharacter(characterId);
  return {
    type: "characters",
    id: characterId,
    recordKey,
    // A missing genre leaves its property undefined, while a missing creator uid becomes "" in the
    // analytics only; `makerUid` passes it on unchanged.
    async getSubject(fetch) {
      const character = await fetch({ queryKey: recordKey, queryFn: () => getCharacter(characterId) });
      return {
        makerUid: character.creator.zorliUid,
        analytics: {
          character_genre: character.genre?.name,
          character_id: character._id,
          character_name: character.name,
          character_target: character.target,
          creator_name: character.creator.nickname,
          donation_type: "character",
          donation_user_id: character.creator.zorliUid || "",
          feature_name: "single_character",
          service_detail: "comment",
          type: "single_character",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: characterQueryKeys.getCharacterComment({ characterId, commentId }).queryKey,
      queryFn: () => getCharacterComment({ characterId, commentId }),
    }),
    getPinned: () => ({
      queryKey: characterQueryKeys.getPinnedComment(characterId).queryKey,
      queryFn: () => getPinnedCharacterComment(characterId),
    }),
    // Sort and parent go to the factory beside the character's id; the `lists` prefix below names
    // the id alone, to cover them all.
    getList: (params) => characterInfiniteQueries.getCharacterComments({ characterId, ...params }),
    keys: {
      comments: [...characterQueryKeys.getCharacterComment._def, { characterId }],
      lists: [...characterInfiniteQueries.getCharacterComments._def, { characterId }],
    },
  };
}
