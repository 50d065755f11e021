import type { StoryWords } from "../seed/stories/StoryWords";
import { chooseOldest } from "../talk/chooseOldest";
import { createBlanks } from "../talk/createBlanks";
import { fight, loss } from "../talk/drama";
import { getHeard } from "../talk/getHeard";
import { getMove } from "../talk/getMove";
import { moods } from "../talk/moods";
import { recallName } from "../talk/recallName";
import { rememberWords } from "../talk/rememberWords";
import { shuffle } from "../talk/shuffle";
import { getMark } from "./getMark";

type Heard = {
  words: StoryWords;
  lead: string;
  reader?: string;
  name?: string;
  roomId: string;
  /** The answers and the reader's messages so far. */
  answers: string[];
  said: string[];
  message: string;
  isShared: boolean;
};

/** After a death, a parting or a wound nobody jokes. These fit whatever was told or done. */
const QUIET = [
  "농담은 나오지 않았다. 잠깐, 아무 소리도 없었다.",
  "조용해졌다. 그 조용함을 아무도 깨지 않았다.",
  "무슨 말을 해도 모자란 때가 있다. 지금이 그랬다.",
  "곁을 비우지 않는 것 말고는 할 수 있는 일이 없었다. 그래서 그렇게 했다.",
  "말은 나중에 해도 되었다.",
  "한참 동안 아무것도 끼어들지 않았다.",
  "웃는 사람은 없었다. 숨소리만 조금 길어졌다.",
  "그 자리에 조금 더 머물렀다. 재촉하는 사람은 없었다.",
];

/** To fights and to danger. */
const TENSE = [
  "숨 한 번 쉴 틈에 일어난 일이었다.",
  "말은 없었다. 눈만 빨라졌다.",
  "공기가 팽팽해졌다.",
  "한 번 더 망설였다면 늦었을 것이다.",
  "심장 소리가 먼저 달렸다.",
  "모든 것이 한꺼번에 움직였다가 멎었다.",
  "그 순간에는 아무도 말을 고르지 않았다.",
  "물러선 사람은 없었다.",
];

const toSentences = (text: string) => text.split(/(?<=[.!?]["”]?)\s+/);

/** How the counterpart takes in a message, what they say about it, and what of earlier turns they come back to. */
export function answerReader({ words, lead, roomId, answers, said, message, isShared, ...known }: Heard) {
  const told = answers.join("\n\n");
  const turn = answers.length;
  const memory = rememberWords(said, message, (text) => getMove(text) === "give");
  const name = known.name ?? memory.name ?? known.reader;
  const { canFill, fill } = createBlanks({
    ...memory,
    // Nobody is told what another has said or given.
    ...(isShared && { old: undefined, said: undefined }),
    name,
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
  const drama = [loss.test(message) && QUIET, fight.test(message) && TENSE].find(Boolean);
  if (drama && move !== "ask") return { reaction: chooseOldest(told, shuffle(drama, roomId)) };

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
  const asked = recallName(said, message, name);
  if (asked?.own) {
    const called = words.recalls.filter((line) => line.includes("{name"));
    return { answer: first(called) ?? fill(sort(called)[0] ?? "") };
  }
  const isAboutGift = move === "ask" && memory.old !== undefined && message.includes(memory.old);
  const answer =
    (isAboutGift ? first(words.recalls.filter((line) => line.includes("{old"))) : undefined) ??
    first(asked ? [] : getHeard(words.topics, message, lead));
  const isSad = move === "say" && moods.comfort.test(message);
  const listen = () => (answer ? undefined : chooseOldest(told, shuffle(QUIET, roomId)));
  return {
    reaction: message ? (isSad ? listen() : react()) : undefined,
    answer,
    recall:
      turn % 3 === 2 && !isAboutGift ? first(shuffle(words.recalls, `${roomId} recall ${turn}`)) : undefined,
  };
}
