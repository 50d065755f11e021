import { readWorkId } from "../../areas/content/versions";
import { stories } from "../stories";
import { editions } from "./editions";
import type { StoryWords } from "./StoryWords";
import { type Opened, toldStories } from "./toldStories";

async function open(storyId: string): Promise<Opened> {
  const told = editions.find(({ id }) => id === storyId)?.of ?? storyId;
  const seed = stories.find(({ id }) => id === told);
  if (!seed) throw new Error(`Nobody has written the story ${storyId}`);
  const words: StoryWords = (await import(`./words/${seed.id}.ts`)).default;
  const answers: StoryWords["answers"] = (await import(`./answers/${seed.id}.json`)).default;
  return { lead: seed.lead, words: { ...words, answers } };
}

/**
 * What a story is told from: by its id as it stands now, by a snapshot's as that version was.
 * Its words are read when it is first told: all stories' together weigh megabytes.
 */
export function openStory(id: string): Promise<Opened> {
  const storyId = readWorkId(id);
  // The seed's words have one version.
  const found = toldStories.get(id) ?? (id === storyId ? open(id) : openStory(storyId));
  toldStories.set(id, found);
  return found;
}
