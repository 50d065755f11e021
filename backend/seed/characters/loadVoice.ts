import { readWorkId } from "../../areas/content/versions";
import { characters } from "../characters";
import { openStory } from "../stories/openStory";
import { borrowFromStory } from "./createStoryVoice";
import { fromCovers } from "./fromCovers";
import { speakAsInStory } from "./speakAsInStory";
import type { Voice } from "./Voice";
import { writtenVoices } from "./writtenVoices";

/** Reads a character's voice when they are first talked to: by a snapshot's id as that version speaks. */
export async function loadVoice(id: string): Promise<Voice> {
  const written = writtenVoices.get(id);
  if (written) return written;
  const characterId = readWorkId(id);
  const character = fromCovers.find((each) => each.id === characterId);
  if (character?.storyId) return speakAsInStory(characterId, character.name, character.storyId);
  const voice: Voice = (await import(`./voices/${characterId}.ts`)).default;
  const storyId = characters.find(({ id }) => id === characterId)?.storyId;
  if (!storyId) return voice;
  const { lead, words } = await openStory(storyId);
  return { ...borrowFromStory(lead, words), ...voice };
}
