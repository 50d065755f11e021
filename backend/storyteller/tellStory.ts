import type { StoryWords } from "../seed/stories/StoryWords";
import { comfort } from "../talk/advances";
import { isGoingOn } from "../talk/afterCry";
import { chooseOldest } from "../talk/chooseOldest";
import { createBlanks } from "../talk/createBlanks";
import { dropConfided } from "../talk/findCare";
import { getHeard } from "../talk/getHeard";
import { getMove } from "../talk/getMove";
import { isForgotten } from "../talk/hearHarm";
import { isMinor } from "../talk/isMinor";
import { isTender } from "../talk/isTender";
import { toSentences } from "../talk/listen";
import type { Message } from "../talk/Message";
import { moods } from "../talk/moods";
import { recallName } from "../talk/recallName";
import { rememberWords } from "../talk/rememberWords";
import { shuffle } from "../talk/shuffle";
import { withoutNames } from "../talk/withoutNames";
import { answerAlone } from "./answerAlone";
import { chooseScenes } from "./chooseScenes";
import { comeBackTo } from "./comeBackTo";
import { getMark } from "./getMark";
import { withoutCourtship } from "./withoutCourtship";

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
  /** Who else is there and may be called by their name. */
  others?: string[];
  /** The reader is no grown-up, whatever they say. */
  isYoung?: boolean;
};

const LISTENING = [
  "아무것도 끼어들지 않았다. 말이 끝날 때까지.",
  "서두르는 기색이 없었다. 다음 말을 기다려 주는 조용함이었다.",
  "농담은 나오지 않았다. 끝까지 듣고, 잠깐 더 들었다.",
];

/** To who asks for it: nothing in these is an advance, whoever says and hears them. */
const COMFORTING = [
  "어깨에 담요가 둘렸다. 무슨 일인지는 말하고 싶을 때 말하면 된다고 했다.",
  "따뜻한 잔이 손에 쥐여졌다. 다 마실 때까지 아무도 재촉하지 않았다.",
  "애썼다고 했다. 오늘은 그것만으로 됐다고. 그러고는 조용히 곁을 지켰다.",
  "끝까지 들었다. 울어도 된다고, 급할 것 하나도 없다고 했다.",
];

const WAY_BACK =
  "_뒷이야기는 여기까지예요. 작품 페이지에서 ‘새로 시작하기’를 누르면 다른 길로도 갈 수 있어요._";

/**
 * The next turn, told from the room's messages alone: new versions, edits and branches stay right.
 * No paragraph comes twice in a room while the story has others; then comes what was told longest ago.
 */
export function tellStory({
  words: wholeWords,
  lead,
  reader,
  name,
  roomId,
  history,
  message = "",
  remembered = [],
  scenes = 1,
  isShared = false,
  others = [],
  isYoung = false,
}: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const names = [lead, reader, name, ...others];
  const alone = answerAlone(wholeWords, history, message, { names, isYoung });
  if (alone) return alone;
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const hasToldAge = isMinor([...said, message]);
  const words = hasToldAge ? withoutCourtship(wholeWords) : wholeWords;
  const earlier = dropConfided(said, words.isGrim, names).filter(
    (content) => !isForgotten(content, words.refusals, words.isGrim, names),
  );
  const memory = rememberWords(earlier, message, (text) => getMove(text) === "give");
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
  const isChild = !words.refusals && (isYoung || hasToldAge);
  const getPlace = (line: string) => told.lastIndexOf(getMark(line));
  /** What the last answer says comes at the end, before it what was told lately. */
  const sort = (lines: string[]) =>
    lines
      .filter((line) => canFill(line) && !(isChild && isTender(line)))
      .sort((a, b) => Number(isEcho(a)) - Number(isEcho(b)) || getPlace(a) - getPlace(b));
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
  const asked = recallName(earlier, message, called);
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
  const mayTouch = !words.refusals && !isYoung && !hasToldAge;
  const isComforted = comfort.test(withoutNames(message, names)) && !(move === "touch" && mayTouch);
  const respond = () => {
    if (isComforted) return chooseOldest(told, COMFORTING);
    return isSad ? listen() : react();
  };
  const reaction = message && !asked?.own && !isGoingOn(message) ? respond() : undefined;
  const memo = comeBackTo(remembered, lead, turn);
  const parts =
    turn % 4 === 3 ? [answer, reaction, memo, recall, ...tale] : [reaction, answer, memo, ...tale, recall];
  return parts.filter(Boolean).join("\n\n");
}
