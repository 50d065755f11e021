import { listScenes } from "../../answers/scenes";
import { fillPlaceholders } from "../../answers/texts";
import type { WorkText } from "../../areas/builder/WorkText";
import { createStoryVoice } from "../characters/createStoryVoice";
import type { SmallTalk, Voice } from "../characters/Voice";
import { createWords, toPlain } from "./createWords";
import { isPlatonic } from "./isPlatonic";
import { platonicWords } from "./platonicWords";
import { tones } from "./tones";

const TALE_LENGTH = 3;

/** Creates the voice of a user's character from what its author wrote and the chosen tone. */
export function createVoice(id: string, text: WorkText): Voice {
  const [character] = text.cast;
  const name = toPlain(character?.name || text.name);
  const lines = (character?.lines ?? []).map(toPlain);
  const tone = character?.tone ?? "polite";
  const { smallTalk, taleIntros } = tones[tone];
  const ownSmallTalk: SmallTalk = {
    ...smallTalk,
    ...(isPlatonic(text) && platonicWords[tone].smallTalk),
    name: smallTalk.name.map((line) => fillPlaceholders(line, { self: name })),
    crisis: platonicWords[tone].crisis,
  };
  const words = createWords(id, { ...text, events: [] });
  const scenes = listScenes(words);
  const acts = Array.from({ length: Math.ceil(scenes.length / TALE_LENGTH) }, (_, index) =>
    scenes.slice(index * TALE_LENGTH, (index + 1) * TALE_LENGTH),
  );
  const voice = createStoryVoice({
    name,
    lead: name,
    words: { ...words, acts },
    smallTalk: ownSmallTalk,
  });
  const events = text.events.map(
    (event, index) => `${taleIntros[index % taleIntros.length]}\n\n${toPlain(event)}`,
  );
  return { ...voice, starts: [...lines, ...voice.starts], tales: [events, ...voice.tales] };
}
