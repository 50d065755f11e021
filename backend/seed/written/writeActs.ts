import type { WorkText } from "../../areas/builder/WorkText";
import { fillKnown } from "../../talk/fillKnown";
import type { StoryScene } from "../stories/StoryWords";
import { anywhere } from "./anywhere";
import { genreScenes } from "./scenes";
import { tones } from "./tones";
import { toPlain } from "./toSentences";
import { closing, turns } from "./turns";

/** So many scenes lead to an ending; where there is none, all that there are come before one comes again. */
const WAY_TO_ENDING = 8;
const FEWEST_BETWEEN = 3;

/** What the author has planned, in order, with other things in between. */
export function writeActs({ genre, cast, events, endings }: WorkText): StoryScene[][] {
  const [lead, ...others] = cast;
  const { cues } = tones[lead?.tone ?? "polite"];
  const name = toPlain(lead?.name ?? "");
  const fill = ({ text, replies }: StoryScene): StoryScene => {
    const finish = (part: string) => fillKnown(part, { ...cues, lead: name });
    return { text: finish(text), replies: [finish(replies[0]), finish(replies[1]), finish(replies[2])] };
  };

  /** Whoever an event names has a word in it. */
  const interrupt = (event: string, index: number) => {
    const other = others.find((each) => each.name && each.lines.length > 0 && event.includes(each.name));
    const line = other?.lines[index % other.lines.length];
    return other && line
      ? `\n\n"${toPlain(line)}" ${fillKnown("{name|이/가} 말했다.", { name: toPlain(other.name) })}`
      : "";
  };
  const planned = events.map((event, index): StoryScene => {
    const turn = turns[index % turns.length] ?? closing;
    return { ...turn, text: `${toPlain(event)}${interrupt(event, index)}\n\n${turn.text}` };
  });

  const own = genreScenes[genre];
  const fitting = anywhere
    .flatMap((scene, index) => [own[index], scene])
    .filter((scene) => scene !== undefined);
  const count = endings.length ? Math.max(FEWEST_BETWEEN, WAY_TO_ENDING - planned.length) : fitting.length;
  const between = fitting.slice(0, count);
  const length = Math.max(planned.length, between.length);
  const acts = Array.from({ length }, (_, index) => [planned[index], between[index]])
    .flat()
    .filter((scene) => scene !== undefined)
    .map((scene) => [fill(scene)]);
  return endings.length ? [...acts, [fill(closing)]] : acts;
}
