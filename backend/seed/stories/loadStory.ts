import { readWorkId } from "../../areas/content/versions";
import { stories } from "../stories";
import { editions } from "./pages";
import type { StoryWords } from "./StoryWords";

type LoadedStory = { lead: string; words: StoryWords };

/** Stories by id, and by snapshot id those that users have published. */
export const storyCache = new Map<string, Promise<LoadedStory>>();

async function readStory(storyId: string): Promise<LoadedStory> {
  const originalId = editions.find(({ id }) => id === storyId)?.of ?? storyId;
  const story = stories.find(({ id }) => id === originalId);
  if (!story) throw new Error(`There is no story ${storyId}`);
  const words: StoryWords = (await import(`./words/${story.id}.ts`)).default;
  const answers: StoryWords["answers"] = (await import(`./answers/${story.id}.json`)).default;
  return { lead: story.lead, words: { ...words, answers } };
}

/** Loads a story's texts on first use: those of all stories take megabytes. */
export function loadStory(id: string): Promise<LoadedStory> {
  const storyId = readWorkId(id);
  // The seed's stories have the same texts in every version.
  const story = storyCache.get(id) ?? (id === storyId ? readStory(id) : loadStory(storyId));
  storyCache.set(id, story);
  return story;
}
