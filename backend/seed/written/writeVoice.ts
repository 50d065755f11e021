import type { WorkText } from "../../areas/builder/WorkText";
import { fillKnown } from "../../talk/fillKnown";
import { createStoryVoice } from "../characters/createStoryVoice";
import type { SmallTalk } from "../characters/SmallTalk";
import type { Voice } from "../characters/Voice";
import { isNear } from "./isNear";
import { nearWords } from "./nearWords";
import { tones } from "./tones";
import { toPlain } from "./toSentences";
import { writeWords } from "./writeWords";

const TALE_LENGTH = 3;

/** How a character talks whom a reader has made up: their author's lines first, for the rest the chosen manner. */
export function writeVoice(id: string, text: WorkText): Voice {
  const [self] = text.cast;
  const name = toPlain(self?.name || text.name);
  const own = (self?.lines ?? []).map(toPlain);
  const tone = self?.tone ?? "polite";
  const { small, tale } = tones[tone];
  const near = nearWords[tone];
  const introduce = (line: string) => fillKnown(line, { self: name });
  const named: SmallTalk = {
    ...small,
    ...(isNear(text) && near.small),
    name: small.name.map(introduce),
    crisis: near.grave,
  };
  const words = writeWords(id, { ...text, events: [] });
  const scenes = [...words.acts.flat(), ...words.afterwards];
  const acts = Array.from({ length: Math.ceil(scenes.length / TALE_LENGTH) }, (_, index) =>
    scenes.slice(index * TALE_LENGTH, (index + 1) * TALE_LENGTH),
  );
  const voice = createStoryVoice({ id, name, lead: name, words: { ...words, acts }, small: named });
  const memories = text.events.map((event, index) => `${tale[index % tale.length]}\n\n${toPlain(event)}`);
  return { ...voice, starts: [...own, ...voice.starts], tales: [memories, ...voice.tales] };
}
