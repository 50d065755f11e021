/*
 * Ranks the stories that `findStories` returns for this viewer by how much they share with the
 * given one.
 */
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findStories } from "../home/findStories";
import type { StoredStory } from "./catalogue";

/** Target groups of guests by the stories' names. */
const TARGETS: Record<string, string> = { female: "여성향", male: "남성향" };

/** Stories with common tags, best matches first. */
export function findSimilar(
  world: World,
  viewer: Account | undefined,
  story: StoredStory,
  target?: string,
): StoredStory[] {
  // Three shared tags and the same genre score 3.5. The genre alone scores 0.5 and misses the
  // minimum of 1, so it mostly orders stories with equally many common tags.
  const countShared = ({ tags, genre }: StoredStory) =>
    tags.filter((tag) => story.tags.includes(tag)).length + (genre._id === story.genre._id ? 0.5 : 0);
  return findStories(world, viewer, { target: TARGETS[target ?? ""], isAdult: String(story.isAdult) })
    .filter((other) => other._id !== story._id && countShared(other) >= 1)
    .sort((a, b) => countShared(b) - countShared(a));
}
