import type { StoryWords } from "../seed/stories/StoryWords";
import { chooseOldest } from "../talk/chooseOldest";
import { createBlanks } from "../talk/createBlanks";
import { isBlow, isCry } from "../talk/hearHarm";
import { forMinors, isMinor } from "../talk/isMinor";
import type { Message } from "../talk/Message";
import { answerReader } from "./answerReader";
import { chooseScenes } from "./chooseScenes";
import { comeBackTo } from "./comeBackTo";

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
  /** Several write. */
  isShared?: boolean;
};

const WAY_BACK =
  "_뒷이야기는 여기까지예요. 작품 페이지에서 ‘새로 시작하기’를 누르면 다른 길로도 갈 수 있어요._";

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
  roomId,
  history,
  message = "",
  remembered = [],
  scenes = 1,
  isShared = false,
  ...reader
}: Asked) {
  const { fill } = createBlanks({ lead });
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const told = answers.join("\n\n");
  const { texts, isOver, isAll } = chooseScenes(words, { told, count: scenes, roomId });
  const tale = [...texts.map(fill), ...(isAll ? [WAY_BACK] : [])];
  const memo = comeBackTo(remembered, lead, answers.length);
  const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join("\n\n");

  // In a party each member writes a line.
  const lines = message.split("\n");
  const taken = Object.entries(words.answers ?? {}).filter(([reply]) => lines.includes(fill(reply)));
  const replies = taken.map(([reply]) => fill(reply));
  const own = taken.map(([, answer]) => fill(answer));
  const rest = lines.filter((line) => !replies.includes(line)).join("\n");
  if (own.length && !rest) return join(...own, memo, ...tale);

  const alone = chooseOldest(told, findLines(words, said, rest));
  if (alone) return alone;
  if (isOver && words.isLeadGone) return join(...own, ...tale);
  const { reaction, answer, recall } = answerReader({
    ...reader,
    words,
    lead,
    roomId,
    answers,
    said,
    message: rest,
    isShared,
  });
  return answers.length % 4 === 3
    ? join(...own, answer, reaction, memo, recall, ...tale)
    : join(...own, reaction, answer, memo, ...tale, recall);
}
