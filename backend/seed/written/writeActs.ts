import type { WorkText } from "../../areas/builder/WorkText";
import { fillKnown } from "../../talk/fillKnown";
import { shuffle } from "../../talk/shuffle";
import type { StoryScene, StoryWords } from "../stories/StoryWords";
import { scenes } from "./scenes";
import { tones } from "./tones";
import { toPlain } from "./toSentences";
import { closing, turns } from "./turns";

const AFTERWARDS = 5;
/** So many lead to an ending if the author has planned nothing. */
const FEWEST = 3;

/** What the author has planned, in order, each with at most one other scene after it. */
export function writeActs(
  id: string,
  { cast, events, endings }: WorkText,
): Pick<StoryWords, "acts" | "afterwards"> {
  const [lead, ...others] = cast;
  const { cues } = tones[lead?.tone ?? "polite"];
  const fill = ({ text, replies: [first, second, third] }: StoryScene): StoryScene => {
    const finish = (part: string) => fillKnown(part, { ...cues, lead: toPlain(lead?.name ?? "") });
    return { text: finish(text), replies: [finish(first), finish(second), finish(third)] };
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

  const fitting = shuffle(scenes, id);
  const afterwards = fitting.splice(0, AFTERWARDS);
  const between = fitting.splice(0, planned.length || FEWEST);
  const way = Array.from({ length: Math.max(planned.length, between.length) }, (_, index) => [
    ...planned.slice(index, index + 1),
    ...between.slice(index, index + 1),
  ]).flat();
  const story = endings.length ? [...way, closing] : way;
  return { acts: story.map((scene) => [fill(scene)]), afterwards: [...afterwards, ...fitting].map(fill) };
}
