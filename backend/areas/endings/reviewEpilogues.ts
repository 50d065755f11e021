import type { World } from "../../world";
import { createEpilogues, type StoredEpilogue } from "./createEpilogues";
import { describeEndings } from "./describeEndings";

/** Tells what has become of a reached ending in the newest version of its story. */
export async function reviewEpilogue(epilogue: StoredEpilogue) {
  const endings = await describeEndings(epilogue.storyId, epilogue.baseSetId);
  const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
  epilogue.isDeletedEnding = !ending;
  epilogue.isRarityChangedEnding = ending !== undefined && ending.rarity !== epilogue.rarity;
}

/** Once a story has been changed. */
export const reviewEpilogues = (world: World, storyId: string) =>
  Promise.all(world.part(createEpilogues).ofStory(storyId).map(reviewEpilogue));
