import { characters } from "../characters";
import { openStory } from "../stories/openStory";
import { borrowFromStory } from "./createStoryVoice";
import { fromCovers } from "./fromCovers";
import { speakAsInStory } from "./speakAsInStory";
import type { Voice } from "./Voice";
import { writtenVoices } from "./writtenVoices";

/** Reads a character's voice when they are first talked to. */
export async function loadVoice(characterId: string): Promise<Voice> {
  const written = writtenVoices.get(characterId);
  if (written) return written;
  const character = fromCovers.find(({ id }) => id === characterId);
  if (character?.storyId) return speakAsInStory(characterId, character.name, character.storyId);
  const voice: Voice = (await import(`./voices/${characterId}.ts`)).default;
  const storyId = characters.find(({ id }) => id === characterId)?.storyId;
  if (!storyId) return voice;
  const { lead, words } = await openStory(storyId);
  return { ...borrowFromStory(lead, words), ...voice };
}
