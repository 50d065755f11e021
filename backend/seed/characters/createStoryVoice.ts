import { romance } from "../../answers/patterns";
import { fillPlaceholders } from "../../answers/texts";
import type { StoryWords, Topic } from "../stories/StoryWords";
import type { Mood, SmallTalk, Voice } from "./Voice";

const REPLIES: Record<Mood, [string, string, string]> = {
  greet: ["오늘 어땠어?", "뭐 하고 있었어?", "밥 먹었어?"],
  comfort: ["고마워", "농담 하나 해 줘", "이야기 하나 해 줘"],
  cheer: ["고마워!", "같이 놀자", "ㅋㅋㅋㅋ"],
  bored: ["좋아!", "산책 갈까?", "이야기해 줘"],
  tease: ["미안해", "ㅋㅋㅋㅋ", "귀여워"],
  affection: ["고마워", "뭐 하고 있었어?", "내일 또 올게"],
  question: ["그렇구나", "좋아하는 게 뭐야?", "옛날 얘기 해 줘"],
  anger: ["고마워", "산책 갈까?", "재밌는 얘기 해 줘"],
  gift: ["밥 먹었어?", "산책 갈까?", "이야기 하나 해 줘"],
  goodnight: ["잘 자", "내일 또 올게", "이야기 하나 해 줘"],
  story: ["그래서?", "다음 이야기!", "잘 자"],
  other: ["그렇구나", "요즘 어떻게 지내?", "농담 하나 해 줘"],
};

/** Turns a story's text into a chat message: narration becomes *actions*, quotations become speech. */
function toBubble(text: string, lead: string): string {
  return fillPlaceholders(text, { lead })
    .split("\n\n")
    .map((paragraph) =>
      paragraph
        .split(/"([^"]+)"/)
        .map((part, index) => (index % 2 || !part.trim() ? part.trim() : `*${part.trim()}*`))
        .filter(Boolean)
        .join(" "),
    )
    .join("\n\n");
}

const toBubbles = (texts: string[], lead: string) => texts.map((text) => toBubble(text, lead));

const toBubbleTopics = (topics: Topic[] = [], lead: string) =>
  topics.map(([pattern, answers]): Topic => [pattern, toBubbles(answers, lead)]);

/** Keeps the quotations of texts that begin with one. */
const toSpeech = (texts: string[]) =>
  texts
    .filter((text) => text.startsWith('"'))
    .map((text) => [...text.matchAll(/"([^"]+)"/g)].map(([, speech]) => speech).join(" "));

const toSpeechTopics = (topics: Topic[]): Topic[] =>
  topics
    // The small talk answers "좋아", which may mean anything.
    .filter(([pattern]) => !pattern.test("좋아"))
    .map(([pattern, answers]) => [pattern, toSpeech(answers)]);

/** The story's answers to attacks and advances, as chat messages. */
export function getStoryRefusals(lead: string, { attack, refusals }: StoryWords): Partial<Voice> {
  return {
    attack: toBubbles(attack, lead),
    ...(refusals && { refusals: toBubbleTopics(refusals, lead) }),
  };
}

type Source = {
  name: string;
  lead: string;
  words: StoryWords;
  smallTalk: SmallTalk;
};

/** Creates a voice from a character's small talk and its story's scenes. */
export function createStoryVoice({ name, lead, words, smallTalk }: Source): Voice {
  const isLead = lead.endsWith(name);
  const toOwnBubbles = (texts: string[]) => toBubbles(texts, isLead ? name : lead);
  const { reactions } = words;
  const { refusals = [], act, called, question, other, crisis, attack, ...subjects } = smallTalk;
  const answerAction = (texts: string[]) => act ?? toOwnBubbles(texts);
  const scenes = words.acts.map((scenesOfAct) => toOwnBubbles(scenesOfAct.map(({ text }) => text)));
  const ownRefusals: Topic[] = refusals.length ? [[romance, refusals]] : [];
  return {
    lines: {
      greet: smallTalk.greet,
      comfort: smallTalk.comfort,
      cheer: smallTalk.cheer,
      bored: smallTalk.bored,
      tease: smallTalk.tease,
      affection: smallTalk.love,
      question,
      anger: smallTalk.anger,
      gift: smallTalk.gift,
      goodnight: smallTalk.goodnight,
      story: isLead ? toSpeech(reactions.say) : other,
      other,
    },
    starts: [...called, ...scenes.flatMap((scenesOfAct) => scenesOfAct.slice(3))],
    tales: scenes.slice(0, 4).map((scenesOfAct) => scenesOfAct.slice(0, 3)),
    crisis,
    attack: attack ?? toOwnBubbles(words.attack),
    refusals: [...ownRefusals, ...(isLead ? toBubbleTopics(words.refusals, name) : [])],
    topics: isLead ? toSpeechTopics(words.topics) : [],
    smallTalk: {
      subjects: { ...subjects, advance: smallTalk.love, crude: smallTalk.tease },
      actions: {
        ask: answerAction(reactions.act),
        say: answerAction(reactions.act),
        act: answerAction(reactions.act),
        touch: answerAction(reactions.touch),
        give: answerAction(reactions.give),
        refuse: answerAction(reactions.refuse),
      },
    },
    replies: REPLIES,
  };
}
