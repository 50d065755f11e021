import { romance } from "../../talk/advances";
import { fillKnown } from "../../talk/fillKnown";
import type { StoryWords, Topic } from "../stories/StoryWords";
import type { SmallTalk } from "./SmallTalk";
import type { Mood, Voice } from "./Voice";

const REPLIES: Record<Mood, [string, string, string]> = {
  greet: ["오늘 어땠어?", "뭐 하고 있었어?", "밥 먹었어?"],
  comfort: ["고마워", "농담 하나 해 줘", "이야기 하나 해 줘"],
  cheer: ["고마워!", "같이 놀자", "ㅋㅋㅋㅋ"],
  bored: ["좋아!", "산책 갈까?", "이야기해 줘"],
  tease: ["미안해", "ㅋㅋㅋㅋ", "귀여워"],
  affection: ["고마워", "뭐 하고 있었어?", "내일 또 올게"],
  question: ["그렇구나", "좋아하는 게 뭐야?", "옛날 얘기 해 줘"],
  anger: ["고마워", "산책 갈까?", "재밌는 얘기 해 줘"],
  thing: ["밥 먹었어?", "산책 갈까?", "이야기 하나 해 줘"],
  goodnight: ["잘 자", "내일 또 올게", "이야기 하나 해 줘"],
  story: ["그래서?", "다음 이야기!", "잘 자"],
  other: ["그렇구나", "요즘 어떻게 지내?", "농담 하나 해 줘"],
};

/** What a story tells about its lead becomes what the lead says and does: told parts stand between stars. */
function toBubble(text: string, name: string): string {
  return fillKnown(text, { lead: name })
    .split("\n\n")
    .map((part) =>
      part
        .split(/"([^"]+)"/)
        .map((piece, index) => (index % 2 || !piece.trim() ? piece.trim() : `*${piece.trim()}*`))
        .filter(Boolean)
        .join(" "),
    )
    .join("\n\n");
}

const createLines = (name: string) => (texts: string[]) => texts.map((text) => toBubble(text, name));

/** How the lead of a story answers blows and advances in a talk. */
export function borrowFromStory(lead: string, { hurt, refusals }: StoryWords): Partial<Voice> {
  const toLines = createLines(lead);
  return { hurt: toLines(hurt), ...(refusals && { refusals: toWhole(refusals, toLines) }) };
}

/** What the lead says in a text that begins with their words. */
const toSpoken = (texts: string[]) =>
  texts
    .filter((text) => text.startsWith('"'))
    .map((text) => [...text.matchAll(/"([^"]+)"/g)].map(([, said]) => said).join(" "));

const toWhole = (topics: Topic[] = [], toLines: (texts: string[]) => string[]) =>
  topics.map(([sign, answers]): Topic => [sign, toLines(answers)]);

/** Topics that a story's readers ask about, as the lead answers them in a talk. */
const toTopics = (topics: Topic[]): Topic[] =>
  topics
    // "좋아" is said of anything: whoever means the character is heard before.
    .filter(([sign]) => !sign.test("좋아"))
    .map(([sign, answers]) => [sign, toSpoken(answers)]);

type Told = {
  id: string;
  name: string;
  /** Who speaks in the story. */
  lead: string;
  words: StoryWords;
  small: SmallTalk;
};

/** A voice with small talk in its own manner and scenes in the words of a story. */
export function createStoryVoice({ id, name, lead, words, small }: Told): Voice {
  const isLead = lead.endsWith(name);
  const toLines = createLines(isLead ? name : lead);
  const { reactions } = words;
  const toDeeds = (texts: string[]) => small.act ?? toLines(texts);
  const scenes = words.acts.map((act) => toLines(act.map(({ text }) => text)));
  const { refuse, act, called, question, other, crisis, hurt, ...subjects } = small;
  const refusals: Topic[] = [
    ...(refuse ? [[romance, refuse] satisfies Topic] : []),
    ...(isLead ? toWhole(words.refusals, toLines) : []),
  ];
  return {
    id,
    lines: {
      greet: small.greet,
      comfort: small.comfort,
      cheer: small.cheer,
      bored: small.bored,
      tease: small.tease,
      affection: small.love,
      question,
      anger: small.anger,
      thing: small.gift,
      goodnight: small.goodnight,
      story: isLead ? toSpoken(reactions.say) : other,
      other,
    },
    starts: [...called, ...scenes.flatMap((each) => each.slice(3))],
    tales: scenes.slice(0, 4).map((each) => each.slice(0, 3)),
    crisis,
    hurt: hurt ?? toLines(words.hurt),
    refusals,
    topics: isLead ? toTopics(words.topics) : [],
    everyday: {
      subjects: { ...subjects, advance: small.love, crude: small.tease },
      deeds: {
        ask: toDeeds(reactions.act),
        say: toDeeds(reactions.act),
        act: toDeeds(reactions.act),
        touch: toDeeds(reactions.touch),
        give: toDeeds(reactions.give),
        refuse: toDeeds(reactions.refuse),
      },
    },
    replies: REPLIES,
  };
}
