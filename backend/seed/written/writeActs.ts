import type { WorkText } from "../../areas/builder/WorkText";
import { getMark } from "../../storyteller/getMark";
import { fillKnown } from "../../talk/fillKnown";
import { shuffle } from "../../talk/shuffle";
import type { StoryScene, StoryWords } from "../stories/StoryWords";
import { genreScenes } from "./genreScenes";
import { isNear } from "./isNear";
import { anywhere } from "./scenes/anywhere";
import { sweethearts } from "./scenes/sweethearts";
import { tones } from "./tones";
import { toPlain } from "./toSentences";
import { closing, turns } from "./turns";

/** So many scenes lead to an ending; where there is none, all that there are come before one comes again. */
const WAY_TO_ENDING = 8;
const FEWEST_BETWEEN = 3;
const AFTERWARDS = 5;
const MARK_LENGTH = 32;

/** Each story gets scenes of its own: those of its genre and those for anywhere in turn, always the same for an id. */
function chooseFitting(id: string, text: WorkText) {
  const own = genreScenes[text.genre];
  const genre = text.genre === "romance" && !isNear(text) ? [...sweethearts, ...own] : own;
  const places = shuffle(anywhere, `${id} anywhere`);
  return shuffle(genre, `${id} genre`)
    .flatMap((scene, index) => [scene, places[index]])
    .filter((scene) => scene !== undefined);
}

const getCues = (scene?: StoryScene) => scene?.text.match(/\{(?!lead)\w+\}/g) ?? [];

/** Short ones are known by their end, too. */
const markEvent = (event: string) => `${toPlain(event)}\n\n`.slice(0, MARK_LENGTH);

/**
 * What the author has planned, in order, with other things in between. `wordings`: each event as it is, and as it was
 * in earlier versions.
 */
export function writeActs(
  id: string,
  text: WorkText,
  wordings = text.events.map((event) => [event]),
): Pick<StoryWords, "acts" | "afterwards"> {
  const { cast, events, endings } = text;
  const [lead, ...others] = cast;
  const { cues } = tones[lead?.tone ?? "polite"];
  const name = toPlain(lead?.name ?? "");
  const fill = ({ text, replies, marks = [getMark(text)] }: StoryScene): StoryScene => {
    const finish = (part: string) => fillKnown(part, { ...cues, lead: name });
    return {
      text: finish(text),
      replies: [finish(replies[0]), finish(replies[1]), finish(replies[2])],
      marks,
    };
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
    return {
      ...turn,
      text: `${toPlain(event)}${interrupt(event, index)}\n\n${turn.text}`,
      marks: wordings[index]?.map((wording) => markEvent(wording)),
    };
  });

  const fitting = chooseFitting(id, text);
  const count = endings.length ? Math.max(FEWEST_BETWEEN, WAY_TO_ENDING - planned.length) : fitting.length;
  /** Nobody says the same in two scenes running. */
  const takeFitting = (...beside: (StoryScene | undefined)[]) => {
    const said = beside.flatMap(getCues);
    const other = fitting.findIndex((scene) => !getCues(scene).some((cue) => said.includes(cue)));
    return fitting.splice(Math.max(0, other), 1);
  };
  const scenes: StoryScene[] = [];
  for (let index = 0; index < Math.max(planned.length, count); index++) {
    scenes.push(...planned.slice(index, index + 1));
    if (index < count) scenes.push(...takeFitting(scenes.at(-1), planned[index + 1]));
  }
  const acts = scenes.map((scene) => [fill(scene)]);
  if (!endings.length) return { acts, afterwards: [] };
  const afterwards: StoryScene[] = [];
  for (let index = 0; index < AFTERWARDS; index++) afterwards.push(...takeFitting(afterwards.at(-1)));
  return { acts: [...acts, [fill(closing)]], afterwards: afterwards.map(fill) };
}
