/*
 * Composes the parts of a story's response to one message: a reaction, an answer and a recall,
 * each of which may be absent. The history supplies the texts already used and the memories that
 * fill placeholders. Dramatic messages and questions about the user's own name return early with a
 * single part. Otherwise topics are searched first, because a sad message gets a quiet reaction
 * only if no answer was found. Shuffles are seeded by the room, so the same history and message
 * lead to the same result.
 */
import type { StoryWords } from "../seed/stories/StoryWords";
import { findIntent } from "./intents";
import { collectMemories, type Message, splitHistory } from "./memory";
import { moodPatterns } from "./moods";
import { recallName } from "./names";
import { fight, loss } from "./patterns";
import { chooseLeastRecent, createTemplate, getFingerprint, shuffle } from "./texts";
import { findTopicAnswers } from "./topics";

/** Reactions to deaths, farewells and injuries, in every story. */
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

/** Reactions to fights, in every story. */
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

/**
 * Splits after the closing quotation mark, if there is one: “가자.” 그가 웃었다. becomes two sentences,
 * both with their punctuation.
 */
const toSentences = (text: string) => text.split(/(?<=[.!?]["”]?)\s+/);

type Turn = {
  words: StoryWords;
  lead: string;
  roomId: string;
  history: Message[];
  message: string;
  userName?: string;
  notedName?: string;
  isParty: boolean;
};

type Reactions = {
  /** How the lead takes the message in. */
  reaction?: string;
  /** The answer to a question or a topic. */
  answer?: string;
  /** Refers to an earlier gift, name or quotation. */
  recall?: string;
};

export function reactToMessage({
  words,
  lead,
  roomId,
  history,
  message,
  userName,
  notedName,
  isParty,
}: Turn): Reactions {
  const { answers, userMessages, previousText } = splitHistory(history);
  // The number of answers so far. It varies the shuffles from turn to turn and sets the rhythm of
  // recalls.
  const turn = answers.length;
  const memories = collectMemories(userMessages, message, (text) => findIntent(text) === "give");
  // A noted name wins over one found in the messages, and the account's name is the last resort.
  const name = notedName ?? memories.name ?? userName;
  const { canFill, fill } = createTemplate({
    ...memories,
    // In a party these may come from another member.
    ...(isParty && { old: undefined, said: undefined }),
    name,
    it: memories.it ?? words.thing,
    lead,
  });
  const lastAnswer = answers.at(-1) ?? "";
  // One shared sentence is enough, so a text that would echo part of the last answer is also moved
  // back.
  const isInLastAnswer = (text: string) =>
    toSentences(fill(text)).some((sentence) => lastAnswer.includes(sentence));
  // Searches for the fingerprint because the filled copy in the history differs from the template.
  // Unused texts give -1 and therefore sort first.
  const getPosition = (text: string) => previousText.lastIndexOf(getFingerprint(text));
  const isNew = (text: string) => getPosition(text) < 0;
  const sortLeastRecent = (texts: string[]) =>
    texts
      .filter(canFill)
      .sort(
        (a, b) => Number(isInLastAnswer(a)) - Number(isInLastAnswer(b)) || getPosition(a) - getPosition(b),
      );
  // Gives undefined instead of repeating a text, which lets callers fall through to another
  // source.
  const chooseNew = (texts: string[]) => {
    const text = sortLeastRecent(texts).find(isNew);
    return text === undefined ? undefined : fill(text);
  };

  const intent = findIntent(message);
  // Loss is tested first, so a message with both, such as "칼을 뽑다가 베였다", gets a quiet reaction.
  // Questions skip the early return below and can still be answered.
  const drama = [loss.test(message) && QUIET, fight.test(message) && TENSE].find(Boolean);
  if (drama && intent !== "ask") return { reaction: chooseLeastRecent(previousText, shuffle(drama, roomId)) };

  const nameQuestion = recallName(userMessages, message, name);
  if (nameQuestion?.own) {
    // The brace is left open so that placeholders with a particle, like {name|이/가}, are found too.
    const texts = words.recalls.filter((text) => text.includes("{name"));
    // Unlike other answers, this one may repeat: when all texts are used, the least recent one is
    // taken.
    return { answer: chooseNew(texts) ?? fill(sortLeastRecent(texts)[0] ?? "") };
  }

  const isAboutGift = intent === "ask" && memories.old !== undefined && message.includes(memories.old);
  // Without an unused recall for the gift, the topics are tried. Other questions about names get
  // no topic answer.
  const answer =
    (isAboutGift ? chooseNew(words.recalls.filter((text) => text.includes("{old"))) : undefined) ??
    chooseNew(nameQuestion ? [] : findTopicAnswers(words.topics, message, lead));

  /** A used reaction repeats with a new second sentence. */
  const react = () =>
    sortLeastRecent(shuffle(words.reactions[intent], `${roomId} ${intent} ${turn}`))
      .flatMap((reaction) =>
        isNew(reaction) ? reaction : sortLeastRecent(words.tails).map((tail) => `${reaction} ${tail}`),
      )
      .map(fill)
      .find((text) => !previousText.includes(text));
  const comfort = () => (answer ? undefined : chooseLeastRecent(previousText, shuffle(QUIET, roomId)));
  const isSad = intent === "say" && moodPatterns.comfort.test(message);
  // Recalls are possible when 2, 5, 8 and so on answers exist, so at most in every third one. An
  // empty message gets no reaction.
  return {
    reaction: message ? (isSad ? comfort() : react()) : undefined,
    answer,
    recall:
      turn % 3 === 2 && !isAboutGift
        ? chooseNew(shuffle(words.recalls, `${roomId} recall ${turn}`))
        : undefined,
  };
}
