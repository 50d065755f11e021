import { createQueryKeys } from "@/services/query/createQueryKeys";
import { queryMarks } from "@/services/query/queryMarks";
import { getAssociatedStories } from "./api/getAssociatedStories";
import { getCharacter } from "./api/getCharacter";
import { getCharacterComment } from "./api/getCharacterComment";
import { getCharacterShareUrl } from "./api/getCharacterShareUrl";
import { getPinnedCharacterComment } from "./api/getPinnedCharacterComment";
import { getSimilarCharacterRecommendations } from "./api/getSimilarCharacterRecommendations";

export const characterQueryKeys = createQueryKeys("@character", {
  getAssociatedStories: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getAssociatedStories(characterId),
  }),
  getCharacter: (characterId: string) => ({
    queryKey: [characterId],
    // The arrow passes on the id alone; used directly as queryFn, the API function would receive
    // the query context instead.
    queryFn: () => getCharacter(characterId),
  }),
  getCharacterComment: (params: { characterId: string; commentId: string }) => ({
    queryKey: [params],
    queryFn: () => getCharacterComment(params),
  }),
  getCharacterShareUrl: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterShareUrl(characterId),
  }),
  getPinnedComment: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getPinnedCharacterComment(characterId),
  }),
  // The limit is part of the key, so asking for 10 and for 20 recommendations gives two separate
  // cache entries.
  getSimilarCharacterRecommendations: (params: { characterId: string; limit: number }) => ({
    queryKey: [params],
    queryFn: () => getSimilarCharacterRecommendations(params),
  }),
});

// The factory itself is added, not a key made by calling it, so the mark isn't bound to one
// characterId.
queryMarks.kept.add(characterQueryKeys.getCharacter);
