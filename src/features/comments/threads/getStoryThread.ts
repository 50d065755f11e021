/*
 * Describes the comment thread of a story, combining keys of two factories: the story record is
 * cached under the home keys, its comments under the story keys. Whoever changes the number of
 * comments has to address both.
 */
import { getPinnedStoryComments, getStory, getStoryComment } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { storyInfiniteQueries, storyQueryKeys } from "@/features/content/storyQueries";
import type { CommentThread } from "./records";

export function getStoryThread(storyId: string): CommentThread {
  // The same key serves `getSubject`, which can thus reuse a story that is already cached, if the
  // given `fetch` looks there first.
  const { queryKey: recordKey } = homeQueryKeys.getStory(storyId);
  return {
    type: "stories",
    id: storyId,
    recordKey,
    // Several categories become one comma-separated string, and none become "". Genre and target
    // are optional and stay undefined when absent.
    async getSubject(fetch) {
      const story = await fetch({ queryKey: recordKey, queryFn: () => getStory(storyId) });
      return {
        makerUid: story.creator.zorliUid,
        analytics: {
          character_category: story.categories.map(({ name }) => name).join(","),
          character_genre: story.genre?.name,
          character_id: story._id,
          character_name: story.name,
          character_target: story.target?.name,
          creator_name: story.creator.nickname,
          donation_type: "character",
          donation_user_id: story.creator.zorliUid || "",
          feature_name: "character",
          service_detail: "comment",
          type: "character",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: storyQueryKeys.getStoryComment({ storyId, commentId }).queryKey,
      queryFn: () => getStoryComment({ storyId, commentId }),
    }),
    getPinned: () => ({
      queryKey: storyQueryKeys.getPinnedStoryComments(storyId).queryKey,
      queryFn: () => getPinnedStoryComments(storyId),
    }),
    getList: (params) => storyInfiniteQueries.getStoryComments({ storyId, ...params }),
    keys: {
      comments: [...storyQueryKeys.getStoryComment._def, { storyId }],
      lists: [...storyInfiniteQueries.getStoryComments._def, { storyId }],
    },
  };
}
