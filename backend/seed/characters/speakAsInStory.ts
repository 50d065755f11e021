import { openStory } from "../stories/openStory";
import { createStoryVoice } from "./createStoryVoice";
import type { SmallTalk } from "./SmallTalk";
import type { Voice } from "./Voice";

/** The voice of a character from a story: small talk in their own manner, scenes in the story's words. */
export async function speakAsInStory(id: string, name: string, storyId: string): Promise<Voice> {
  const [{ words, lead }, small] = await Promise.all([
    openStory(storyId),
    import(`./smallTalk/${id}.ts`).then((module): SmallTalk => module.default),
  ]);
  return createStoryVoice({ id, name, lead, words, small });
}
