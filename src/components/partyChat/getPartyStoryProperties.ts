import type { Story } from "@/features/content/records";
import { getIsOwner, joinCategories } from "@/features/storyDetail/cardEvents";

/** What events of a party tell of its story. */
export const getPartyStoryProperties = (story: Story) => ({
  character_category: joinCategories(story),
  character_genre: story.genre?.name,
  character_id: story._id,
  character_name: story.name,
  character_target: story.target?.name,
  creator_name: story.creator.nickname,
  is_owner: getIsOwner(story),
  prompt_category: story.promptTemplate?.name,
});
