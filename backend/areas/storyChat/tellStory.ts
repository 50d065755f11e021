import { createRandom } from "../../covers/random";
import type { StoryWords } from "../../seed/stories/StoryWords";
import { chooseOldest } from "../../talk/chooseOldest";
import { createBlanks } from "../../talk/createBlanks";
import { getHeard } from "../../talk/getHeard";
import { getMove } from "../../talk/getMove";
import { isAdvance } from "../../talk/isAdvance";
import type { Message } from "../../talk/Message";
import { rememberWords } from "../../talk/rememberWords";
import { getMark } from "./getMark";
import { comeBackTo } from "./memory/comeBackTo";

type Asked = {
  words: StoryWords;
  /** The reader's counterpart. */
  lead: string;
  /** What the reader is called until they say otherwise; `name` is what they have written down. */
  reader?: string;
  name?: string;
  roomId: string;
  history: Message[];
  /** None: the story goes on by itself. */
  message?: string;
  /** What the reader has written down for the story, and it should come back to now. */
  remembered?: string[];
  /** How many scenes the answer joins. */
  scenes?: number;
};

/**
 * The next turn, told from the room's messages alone: new versions, edits and branches stay right.
 * No paragraph comes twice in a room while the story has others; then comes what was told longest ago.
 */
export function tellStory({
  words,
  lead,
  reader,
  name,
  roomId,
  history,
  message = "",
  remembered = [],
  scenes = 1,
}: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const earlier = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const memory = rememberWords(earlier, message, (text) => getMove(text) === "give");
  const { canFill, fill } = createBlanks({
    ...memory,
    name: name ?? memory.name ?? reader,
    it: memory.it ?? words.thing,
    lead,
  });
  const shuffle = <Item>(items: Item[], salt: string) => {
    const random = createRandom(`${roomId} ${salt}`);
    return items
      .map((item) => ({ item, at: random.between(0, 1) }))
      .sort((a, b) => a.at - b.at)
      .map(({ item }) => item);
  };
  const first = (lines: string[]) => {
    const fresh = lines.find((line) => canFill(line) && !told.includes(getMark(line)));
    return fresh === undefined ? undefined : fill(fresh);
  };

  const move = getMove(message);
  const openings = shuffle(words.reactions[move], `${move} ${turn}`);
  /** Once all were used, one comes back with another ending. */
  const react = () =>
    first(openings) ??
    openings
      .filter(canFill)
      .flatMap((opening) => shuffle(words.tails, opening).map((tail) => fill(`${opening} ${tail}`)))
      .find((line) => !told.includes(line));
  const heard = getHeard(words.topics, message);
  const answer =
    first(heard) ?? (isAdvance(message) ? chooseOldest(told, heard.filter(canFill).map(fill)) : undefined);
  const recall = turn % 3 === 2 ? first(shuffle(words.recalls, `recall ${turn}`)) : undefined;

  const all = words.acts.flatMap((act, index) =>
    index === words.acts.length - 1 ? act : shuffle(act, `act ${index}`),
  );
  const next = all
    .map(({ text }) => ({ text, place: told.lastIndexOf(getMark(text)) }))
    .sort((a, b) => a.place - b.place)
    .slice(0, scenes)
    .map(({ text }) => fill(text));

  const reaction = message ? react() : undefined;
  const memo = comeBackTo(remembered, lead, turn);
  const parts =
    turn % 4 === 3 ? [answer, reaction, memo, recall, ...next] : [reaction, answer, memo, ...next, recall];
  return parts.filter(Boolean).join("\n\n");
}
