import type { StoryWords } from "../seed/stories/StoryWords";
import { chooseOldest } from "../talk/chooseOldest";
import { createBlanks } from "../talk/createBlanks";
import { getHeard } from "../talk/getHeard";
import { getMove } from "../talk/getMove";
import { grief, moods } from "../talk/moods";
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

/** They fit whatever was told or done: after a death or a farewell nobody jokes. */
const QUIET = [
  "{lead|은/는} 아무 말도 하지 않았다. 곁을 비우지도 않았다.",
  "농담은 나오지 않았다. 한동안 아무도 서두르지 않았다.",
  "조용해졌다. {lead|은/는} 그 조용함을 깨지 않았다.",
  "{lead|이/가} 고개를 숙였다. 그걸로 충분했다.",
  "무슨 말을 해도 모자랄 것을 {lead|은/는} 아는 듯했다.",
  "그 자리에 조금 더 머물렀다. {lead}도 재촉하지 않았다.",
  "말은 나중에 해도 되었다. 지금은 그럴 때였다.",
  "한참 동안 아무것도 끼어들지 않았다.",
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
  if (grief.test(message) && move !== "ask") return { reaction: chooseOldest(told, QUIET.map(fill)) };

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
  const quiet = () => (answer ? undefined : chooseOldest(told, QUIET.map(fill)));
  return {
    reaction: message ? (isSad ? quiet() : react()) : undefined,
    answer,
    recall:
      turn % 3 === 2 && !isAboutGift ? first(shuffle(words.recalls, `${roomId} recall ${turn}`)) : undefined,
  };
}
