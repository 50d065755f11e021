import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { createEpilogues, type StoredEpilogue } from "./createEpilogues";
import { describeEndings } from "./describeEndings";

/** Tells what has become of a reached ending in the newest version of its story. */
export async function reviewEpilogue(story: StoredStory, epilogue: StoredEpilogue) {
  const endings = await describeEndings(story, story._id, epilogue.baseSetId);
  const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
  epilogue.isDeletedEnding = !ending;
  epilogue.isRarityChangedEnding = ending !== undefined && ending.rarity !== epilogue.rarity;
}

/** Once a story has been changed. */
export const reviewEpilogues = (world: World, story: StoredStory) =>
  Promise.all(
    world
      .part(createEpilogues)
      .ofStory(story._id)
      .map((epilogue) => reviewEpilogue(story, epilogue)),
  );
