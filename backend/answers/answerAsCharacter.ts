/*
 * Picks a character's next message from the texts of its voice and suggests replies for the user.
 * No state is kept between turns: the history gives the turn number, the user's earlier messages
 * and the text in which used lines are looked up. An answer on a sensitive matter ends the turn at
 * once. Otherwise the first result counts: a direct answer to a question, then a tale if one was
 * asked for, then a line for the mood. The suggested replies depend on the mood of the message and
 * the turn number alone.
 */
import type { Mood, Voice } from "../seed/characters/Voice";
import { collectMemories, type Message, splitHistory } from "./memory";
import { findMood, moodPatterns } from "./moods";
import { findName, recallName } from "./names";
import { findSensitiveAnswers } from "./sensitiveMessages";
import { findSmallTalkAnswers } from "./smallTalk";
import { chooseLeastRecent, createTemplate, shuffle } from "./texts";
import { findTopicAnswers } from "./topics";

/** The character doesn't change the subject after these. */
const LISTENING_MOODS: Mood[] = ["comfort", "anger", "goodnight"];
/** These repeat an answer rather than taking one of another mood. */
const CLOSED_MOODS: Mood[] = [...LISTENING_MOODS, "affection"];

type Turn = {
  voice: Voice;
  roomId: string;
  /**
   * Oldest first and without `message`, which would otherwise count as an earlier one.
   */
  history: Message[];
  /** None: the character begins. */
  message?: string;
  /** The user's note: gives a name and is never quoted. */
  note?: string;
  /** Names the user until a message or the note tells another name. */
  userName?: string;
  characterName?: string;
};

/** Writes a character's next message from the room's messages alone. A text repeats only when all are used. */
export function answerAsCharacter({
  voice,
  roomId,
  history,
  message = "",
  note = "",
  userName,
  characterName,
}: Turn): string {
  const { answers, userMessages, previousText } = splitHistory(history);
  const turn = answers.length;
  // A missing text counts as used, because every string includes "". The checks below rely on this
  // to pass over absent texts.
  const isUsed = (text = "") => previousText.includes(text);
  const sensitiveAnswers = findSensitiveAnswers(voice, userMessages, message);
  const sensitiveAnswer = chooseLeastRecent(previousText, sensitiveAnswers);
  if (sensitiveAnswer) return sensitiveAnswer;

  const mood = findMood(message);
  const memories = collectMemories(userMessages, message, (text) => moodPatterns.gift.test(text));
  const name = memories.name ?? findName(note) ?? userName;
  const { canFill, fill } = createTemplate({ ...memories, name });
  // Texts whose placeholders can't be filled are dropped first. The rest are filled before the
  // comparison, since earlier answers contain filled texts.
  const choose = (texts: string[], salt: string) =>
    chooseLeastRecent(previousText, shuffle(texts.filter(canFill), `${roomId} ${turn} ${salt}`).map(fill));

  // A tale is current once a part was told and until its last part is. With A told out of A, B and
  // C, `nextPart` is B; after C the tale is over. Parts are returned without `fill`, so they can't
  // use placeholders.
  const currentTale = voice.tales.find((parts) => parts.some(isUsed) && !isUsed(parts.at(-1)));
  const nextPart = currentTale?.find((part) => !isUsed(part));
  const newTale = voice.tales.map(([firstPart]) => firstPart).find((part) => !isUsed(part));
  const start = choose(voice.starts, "starts");

  function answerQuestion(): string | undefined {
    // The note goes first because the latest mention wins, so a message can correct it.
    const nameQuestion = recallName([note, ...userMessages], message, name);
    const askedName = nameQuestion?.own ?? nameQuestion?.other;
    if (askedName) {
      // The brace stays open in "{name" because a particle may follow the name inside it. When
      // each such greeting is used, the bare name is the answer and may repeat.
      const greetings = nameQuestion?.own ? voice.starts.filter((text) => text.includes("{name")) : [];
      return greetings.map(fill).find((text) => !isUsed(text)) ?? `${askedName}.`;
    }
    // "저희 집 고양이 이름은 콩이예요" is about a name but doesn't introduce the user, so it skips small talk,
    // which could mistake it for a question to the character.
    const smallTalk =
      nameQuestion && !findName(message) ? undefined : findSmallTalkAnswers(voice, message, characterName);
    if (smallTalk) {
      const answer = choose(smallTalk.answers, "smallTalk");
      // Undefined passes the turn on to the tale or the mood, without trying the topics.
      return smallTalk.canRepeat || !isUsed(answer) ? answer : undefined;
    }
    if (voice.smallTalk && mood === "story") return undefined;
    const answers = findTopicAnswers(voice.topics, message, characterName).filter(canFill).map(fill);
    return answers.find((text) => !isUsed(text));
  }

  function answerMood(): string | undefined {
    const answer = choose(voice.lines[mood], mood);
    if (CLOSED_MOODS.includes(mood)) return answer;
    const other = choose(voice.lines.other, "other");
    const ownSubjects = [nextPart, newTale, start];
    const candidates = voice.smallTalk
      ? [answer, other, choose(voice.lines.story, "story"), ...ownSubjects]
      : [answer, ...ownSubjects, other];
    // `choose` may return a used text when nothing else is left, hence the check. If all
    // candidates are used, the mood's own line repeats.
    return candidates.find((text) => text && !isUsed(text)) ?? answer;
  }

  if (!message) return nextPart ?? start ?? "";
  const tale = mood === "story" ? (nextPart ?? newTale) : undefined;
  const answer = answerQuestion() ?? tale ?? answerMood();
  const isOwnSubject = [nextPart, newTale, start].includes(answer);
  const canAddSubject = !voice.smallTalk && !LISTENING_MOODS.includes(mood) && !isOwnSubject;
  // Turns count from 0, so this adds a subject to the fourth, eighth and twelfth answer at the
  // earliest.
  const addition = canAddSubject && turn % 4 === 3 ? (nextPart ?? start) : undefined;
  return [answer, addition].filter(Boolean).join("\n\n");
}

/** Their replies fit after every answer, so other moods can borrow them. */
const GENERAL_MOODS: Mood[] = ["other", "question", "story", "bored"];

/** Suggests three replies to the answer to a message; general ones change from turn to turn. */
export function suggestCharacterReplies(
  { replies }: Voice,
  message: string | undefined,
  turn: number,
): string[] {
  const mood = message === undefined ? "story" : findMood(message);
  if (!GENERAL_MOODS.includes(mood)) return replies[mood];
  const others = GENERAL_MOODS.filter((each) => each !== mood).flatMap((each) => replies[each]);
  // With nine other replies, turn 5 takes the mood's reply 2 and the others 5 and 0, as (5 + 4) %
  // 9 is 0.
  const choices = [replies[mood][turn % 3], others[turn % others.length], others[(turn + 4) % others.length]];
  // Fewer than three remain if a list is short or two choices are equal.
  return [...new Set(choices.filter((text) => text !== undefined))];
}
