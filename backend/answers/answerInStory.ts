import { cutString } from "@/lib/text";
import type { StoryWords } from "../seed/stories/StoryWords";
import { type Message, splitHistory } from "./memory";
import { chooseScenes } from "./scenes";
import { findSensitiveAnswers } from "./sensitiveMessages";
import { reactToMessage } from "./storyReactions";
import { chooseLeastRecent, createTemplate } from "./texts";

const MAX_NOTE_LENGTH = 160;

const NOTE_SENTENCES = [
  "{lead|은/는} 잊지 않고 있었다. ‘{note}’",
  "‘{note}’ {lead|은/는} 그것을 다 아는 얼굴이었다.",
  "문득 그 한 줄이 떠올랐다. ‘{note}’ {lead|와/과} 눈이 마주쳤다.",
  "‘{note}’ 그 사실만은 이 장면에서도 변함이 없었다.",
  "{lead|은/는} 말없이 되새겼다. ‘{note}’",
];

function mentionNotes(notes: string[], lead: string, turn: number): string | undefined {
  if (!notes.length) return undefined;
  const { fill } = createTemplate({ lead, note: cutString(notes.join(" "), MAX_NOTE_LENGTH) });
  return fill(NOTE_SENTENCES[turn % NOTE_SENTENCES.length] ?? "");
}

const RESTART_HINT =
  "_뒷이야기는 여기까지예요. 작품 페이지에서 ‘새로 시작하기’를 누르면 다른 길로도 갈 수 있어요._";

const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join("\n\n");

type Turn = {
  words: StoryWords;
  lead: string;
  roomId: string;
  history: Message[];
  /** None: the story goes on by itself. In a party it has a line for each member. */
  message?: string;
  /** Names the user until a message tells another name. */
  userName?: string;
  /** Comes before any name in the messages. */
  notedName?: string;
  /** The user's notes and memories that this answer mentions. */
  notes?: string[];
  sceneCount?: number;
  isParty?: boolean;
};

/**
 * Writes a story's next turn: the reaction to the message, then new scenes. Everything follows from the room's
 * messages, so edits, branches and new versions need no stored state. A text repeats only when all are used.
 */
export function answerInStory({
  words,
  lead,
  roomId,
  history,
  message = "",
  notes = [],
  sceneCount = 1,
  isParty = false,
  ...names
}: Turn): string {
  const { fill } = createTemplate({ lead });
  const { answers, userMessages, previousText } = splitHistory(history);
  const turn = answers.length;
  const { texts, isOver, isLast } = chooseScenes(words, { previousText, count: sceneCount, roomId });
  const scenes = [...texts.map(fill), ...(isLast ? [RESTART_HINT] : [])];
  const note = mentionNotes(notes, lead, turn);

  const lines = message.split("\n");
  const suggested = Object.entries(words.answers ?? {})
    .map(([reply, answer]) => ({ reply: fill(reply), answer: fill(answer) }))
    .filter(({ reply }) => lines.includes(reply));
  const suggestedAnswers = suggested.map(({ answer }) => answer);
  const ownMessage = lines.filter((line) => !suggested.some(({ reply }) => reply === line)).join("\n");
  if (suggested.length && !ownMessage) return join(...suggestedAnswers, note, ...scenes);

  const sensitiveAnswers = findSensitiveAnswers(words, userMessages, ownMessage);
  const sensitiveAnswer = chooseLeastRecent(previousText, sensitiveAnswers);
  if (sensitiveAnswer) return sensitiveAnswer;
  if (isOver && words.isLeadGone) return join(...suggestedAnswers, ...scenes);
  const { reaction, answer, recall } = reactToMessage({
    ...names,
    words,
    lead,
    roomId,
    history,
    message: ownMessage,
    isParty,
  });
  return turn % 4 === 3
    ? join(...suggestedAnswers, answer, reaction, note, recall, ...scenes)
    : join(...suggestedAnswers, reaction, answer, note, ...scenes, recall);
}
