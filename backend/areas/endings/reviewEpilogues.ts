import type { World } from "../../world";
import { createEpilogues } from "./createEpilogues";
import { describeEndings } from "./describeEndings";

/** Once a story has been changed, what readers have reached tells what has become of its ending. */
export async function reviewEpilogues(world: World, storyId: string) {
  for (const epilogue of world.part(createEpilogues).ofStory(storyId)) {
    const endings = await describeEndings(storyId, epilogue.baseSetId);
    const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
    epilogue.isDeletedEnding = !ending;
    epilogue.isRarityChangedEnding = ending !== undefined && ending.rarity !== epilogue.rarity;
  }
}
