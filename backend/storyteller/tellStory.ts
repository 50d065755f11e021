import type { StoryWords } from "../seed/stories/StoryWords";
import { chooseOldest } from "../talk/chooseOldest";
import { createBlanks } from "../talk/createBlanks";
import { getHeard } from "../talk/getHeard";
import { getMove } from "../talk/getMove";
import { isBlow, isCry } from "../talk/hearHarm";
import { forMinors, isMinor } from "../talk/isMinor";
import type { Message } from "../talk/Message";
import { moods } from "../talk/moods";
import { recallName } from "../talk/recallName";
import { rememberWords } from "../talk/rememberWords";
import { shuffle } from "../talk/shuffle";
import { chooseScenes } from "./chooseScenes";
import { comeBackTo } from "./comeBackTo";
import { getMark } from "./getMark";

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
  /** Several write: none of them is told what another has said or given. */
  isShared?: boolean;
};

const LISTENING = [
  "아무것도 끼어들지 않았다. 말이 끝날 때까지.",
  "서두르는 기색이 없었다. 다음 말을 기다려 주는 조용함이었다.",
  "농담은 나오지 않았다. 끝까지 듣고, 잠깐 더 들었다.",
];

const WAY_BACK =
  "_뒷이야기는 여기까지예요. 작품 페이지에서 ‘새로 시작하기’를 누르면 다른 길로도 갈 수 있어요._";

const toSentences = (text: string) => text.split(/(?<=[.!?]["”]?)\s+/);

/** The lines that leave room for nothing else in an answer. */
function findLines({ grave, hurt, refusals }: StoryWords, said: string[], message: string): string[] {
  if (isCry(message)) return grave;
  if (isBlow(message)) return hurt;
  const turnedAside = refusals ?? (isMinor([...said, message]) ? forMinors : []);
  return turnedAside.find(([sign]) => sign.test(message))?.[1] ?? [];
}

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
  isShared = false,
}: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const alone = chooseOldest(told, findLines(words, said, message));
  if (alone) return alone;

  const memory = rememberWords(said, message, (text) => getMove(text) === "give");
  const called = name ?? memory.name ?? reader;
  const { canFill, fill } = createBlanks({
    ...memory,
    ...(isShared && { old: undefined, said: undefined }),
    name: called,
    it: memory.it ?? words.thing,
    lead,
  });
  const last = answers.at(-1) ?? "";
  const isEcho = (line: string) => toSentences(fill(line)).some((sentence) => last.includes(sentence));
  const getPlace = (line: string) => told.lastIndexOf(getMark(line));
  /** What the last answer says comes at the end, before it what was told lately. */
  const sort = (lines: string[]) =>
    lines.filter(canFill).sort((a, b) => Number(isEcho(a)) - Number(isEcho(b)) || getPlace(a) - getPlace(b));
  const first = (lines: string[]) => {
    const fresh = sort(lines).find((line) => getPlace(line) < 0);
    return fresh === undefined ? undefined : fill(fresh);
  };

  const move = getMove(message);
  const openings = shuffle(words.reactions[move], `${roomId} ${move} ${turn}`);
  /** Once all were used, the oldest comes back with another ending. */
  const react = () =>
    sort(openings)
      .flatMap((opening) =>
        getPlace(opening) < 0 ? opening : sort(words.tails).map((tail) => `${opening} ${tail}`),
      )
      .map(fill)
      .find((line) => !told.includes(line));
  // Who asks after their own name doesn't ask who the counterpart is.
  const asked = recallName(said, message, called);
  const getRecalls = (blank: string) => words.recalls.filter((line) => line.includes(blank));
  const isAboutGift = move === "ask" && memory.old !== undefined && message.includes(memory.old);
  const answer = asked?.own
    ? (first(getRecalls("{name")) ?? fill(sort(getRecalls("{name"))[0] ?? ""))
    : ((isAboutGift ? first(getRecalls("{old")) : undefined) ??
      first(asked ? [] : getHeard(words.topics, message, lead)));
  const recall =
    turn % 3 === 2 && !asked?.own && !isAboutGift
      ? first(shuffle(words.recalls, `${roomId} recall ${turn}`))
      : undefined;

  const { texts, isOver, isAll } = chooseScenes(words, { told, count: scenes, roomId });
  const tale = [...texts.map(fill), ...(isAll ? [WAY_BACK] : [])];
  if (isOver && words.isLeadGone) return tale.join("\n\n");

  // Whose day was hard isn't joked with.
  const isSad = move === "say" && moods.comfort.test(message);
  const listen = () => (answer ? undefined : LISTENING[turn % LISTENING.length]);
  const reaction = message && !asked?.own ? (isSad ? listen() : react()) : undefined;
  const memo = comeBackTo(remembered, lead, turn);
  const parts =
    turn % 4 === 3 ? [answer, reaction, memo, recall, ...tale] : [reaction, answer, memo, ...tale, recall];
  return parts.filter(Boolean).join("\n\n");
}
