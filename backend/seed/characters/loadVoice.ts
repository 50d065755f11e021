import { readWorkId } from "../../areas/content/versions";
import { characters } from "../characters";
import { loadStory } from "../stories/loadStory";
import { coverCharacters } from "./coverCharacters";
import { createStoryVoice, getStoryRefusals } from "./createStoryVoice";
import type { SmallTalk, Voice } from "./Voice";

/** Voices of the characters that users have published, by snapshot id. */
export const publishedVoices = new Map<string, Voice>();

async function loadStoryVoice(id: string, name: string, storyId: string): Promise<Voice> {
  const { lead, words } = await loadStory(storyId);
  const smallTalk: SmallTalk = (await import(`./smallTalk/${id}.ts`)).default;
  return createStoryVoice({ name, lead, words, smallTalk });
}

/** Loads a voice by the id of a character or of its snapshot. */
export async function loadVoice(id: string): Promise<Voice> {
  const published = publishedVoices.get(id);
  if (published) return published;
  const characterId = readWorkId(id);
  const coverCharacter = coverCharacters.find((character) => character.id === characterId);
  if (coverCharacter?.storyId)
    return loadStoryVoice(characterId, coverCharacter.name, coverCharacter.storyId);
  const voice: Voice = (await import(`./voices/${characterId}.ts`)).default;
  const storyId = characters.find((character) => character.id === characterId)?.storyId;
  if (!storyId) return voice;
  const { lead, words } = await loadStory(storyId);
  return { ...getStoryRefusals(lead, words), ...voice };
}
