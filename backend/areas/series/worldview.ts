/*
 * Derives the add-ons of a series from its stories: leads become characters, and the hints of
 * endings become rumours. Each story is opened once and the result serves both categories.
 */
import type { StoryAddon } from "@/features/series/records";
import { openStory } from "../../seed/stories/openStory";
import type { StoredStory } from "../content/catalogue";

type Entry = { groupKey: string; addon: StoryAddon };

/** Characters and rumours of a series' stories. */
export async function describeWorld(stories: StoredStory[]): Promise<{ name: string; addons: Entry[] }[]> {
  const told = await Promise.all(stories.map(async (story) => ({ story, ...(await openStory(story._id)) })));
  // One shared groupKey puts the leads into a single group, while rumours get a group for each
  // story name.
  const people = told.map(({ story, lead }) => ({
    groupKey: "주인공",
    addon: { name: lead, description: story.simpleDescription, storyName: story.name },
  }));
  const rumours = told.flatMap(({ story, words }) =>
    words.endings.map(({ hint }, index) => ({
      groupKey: `${story.name}의 소문`,
      addon: { name: `${index + 1}번째 소문`, description: hint, storyName: story.name },
    })),
  );
  // Empty categories are dropped, so no stories means an empty list.
  return [
    { name: "인물", addons: people },
    { name: "소문", addons: rumours },
  ].filter(({ addons }) => addons.length > 0);
}
