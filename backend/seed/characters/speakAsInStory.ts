import { josa } from "es-hangul";
import { openStory } from "../stories/openStory";
import type { Mood, Voice } from "./Voice";

type Particle = Parameters<typeof josa>[1];

const REPLIES: Record<Mood, [string, string, string]> = {
  greet: ["오늘 어땠어?", "뭐 하고 있었어?", "보고 싶었어"],
  comfort: ["조금 나아졌어", "옆에 있어 줘", "이야기 하나 해 줘"],
  cheer: ["같이 웃자", "한 번 더!", "다음엔 뭐 할까?"],
  bored: ["그거 하자", "다른 건 없어?", "이야기해 줘"],
  tease: ["농담이야", "진짜인데?", "삐졌어?"],
  affection: ["진심이야", "얼굴 빨개졌어", "아무 말 안 했어"],
  question: ["더 자세히", "그래서?", "왜?"],
  anger: ["미안해", "아직 화났어", "그래도 고마워"],
  thing: ["마음에 들어?", "같이 쓰자", "하나 더 있어"],
  goodnight: ["잘 자", "내일 또 올게", "조금만 더"],
  story: ["그래서?", "무서워", "다음 이야기!"],
  other: ["그렇구나", "더 말해 줘", "나도 그래"],
};

/** What a story tells about its lead becomes what the lead says and does: told parts stand between stars. */
function toBubble(text: string, name: string): string {
  const filled = text.replace(/\{lead(?:\|([^}]+))?\}/g, (_whole, particle?: string) =>
    particle ? josa(name, particle as Particle) : name,
  );
  return filled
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

/** The voice of a character who has no words of their own, from those of their story. */
export async function speakAsInStory(id: string, name: string, storyId: string): Promise<Voice> {
  const { words } = await openStory(storyId);
  const toLines = (texts: string[]) => texts.map((text) => toBubble(text, name));
  const { ask, refuse, give, touch, act, say } = words.reactions;
  const talk = toLines([...say, ...act, ...words.tails]);
  const scenes = words.acts.map((each) => toLines(each.map(({ text }) => text)));
  const starts = scenes.flatMap((act) => act.slice(3));
  return {
    id,
    lines: {
      greet: talk,
      comfort: [...toLines(touch), ...talk],
      cheer: talk,
      bored: talk,
      tease: [...toLines(refuse), ...talk],
      affection: toLines(touch),
      question: toLines(ask),
      anger: toLines(refuse),
      thing: toLines(give),
      goodnight: talk,
      story: talk,
      other: [...talk, ...toLines(words.recalls), ...starts],
    },
    starts,
    tales: scenes.slice(0, 4).map((act) => act.slice(0, 3)),
    topics: words.topics.map(([sign, answers]) => [sign, toLines(answers)]),
    replies: REPLIES,
  };
}
