/** @jest-environment node */
import { stories } from "../seed/stories";
import { loadStory } from "../seed/stories/loadStory";
import { answerInStory } from "./answerInStory";
import { findIntent } from "./intents";
import type { Message } from "./memory";
import { chooseScenes, listScenes, suggestStoryReplies } from "./scenes";
import { createTemplate } from "./texts";

/**
 * Speech in quotation marks, plain speech, actions and empty turns alternate. The default thirty
 * turns run through the 15 lines twice, so the second round shows whether reactions repeat.
 */
const LINES = [
  '"안녕하세요, 저는 지우라고 해요."',
  "왜 여기 있어요?",
  "따뜻한 수프를 가져온다",
  '"식기 전에 드세요."',
  "주위를 둘러본다",
  '"그만 좀 하세요."',
  "ㅋㅋㅋㅋ",
  "손을 잡고 함께 걷는다",
  "오래된 열쇠를 건넨다",
  "",
  '"아까 그거, 맛있었어요?"',
  "",
  "편지를 몰래 읽는다",
  '"대답 안 해도 돼요."',
  '"같이 가요, 끝까지."',
];

type PlayOptions = { messages?: string[]; scenes?: number; turns?: number };

/**
 * Plays a story in one room and returns its answers. As the history grows only after each answer,
 * the message is never part of it, and an empty one leaves just the answer behind.
 */
async function play(storyId: string, { messages = LINES, scenes = 1, turns = 30 }: PlayOptions = {}) {
  const story = await loadStory(storyId);
  const history: Message[] = [];
  const answers: string[] = [];
  for (let turn = 0; turn < turns; turn++) {
    const message = messages[turn % messages.length] ?? "";
    const text = answerInStory({ ...story, roomId: `${storyId} test`, history, message, sceneCount: scenes });
    if (message) history.push({ role: "user", content: message });
    history.push({ role: "assistant", content: text });
    answers.push(text);
  }
  return answers;
}

const getParagraphs = (answers: string[]) => answers.flatMap((answer) => answer.split("\n\n"));

test("thirty turns of each story repeat no text, fill all placeholders and suggest replies", async () => {
  for (const { id, name } of stories) {
    const answers = await play(id);
    const paragraphs = getParagraphs(answers);
    const again = paragraphs.filter((paragraph, index) => paragraphs.indexOf(paragraph) < index);
    expect({ name, again }).toEqual({ name, again: [] });
    expect(paragraphs.filter((paragraph) => /[{}|]|undefined/.test(paragraph))).toEqual([]);
    // The suggestions are found from the answer's text alone, so each answer must be recognizable
    // without the history.
    for (const answer of answers) expect(await suggestStoryReplies(id, answer)).toHaveLength(3);
  }
}, 120_000);

test("a suggested reply gets its own answer, then the next scene", async () => {
  for (const { id, firstReplies } of stories) {
    const { lead, words } = await loadStory(id);
    const { fill } = createTemplate({ lead });
    const replies = [...firstReplies, ...listScenes(words).flatMap((scene) => scene.replies)];
    // Answers are looked up by the reply as written, with its placeholders, so the keys are
    // compared unfilled.
    expect({ id, unanswered: replies.filter((reply) => !words.answers?.[reply]) }).toEqual({
      id,
      unanswered: [],
    });
    const reply = replies[7] ?? "";
    // Sent filled, as the user would see it; `answerInStory` fills its keys before comparing them.
    const text = answerInStory({ words, lead, roomId: id, history: [], message: fill(reply) });
    // The same room and an empty previous text make this the scene that `answerInStory` chooses
    // for its first turn.
    const [scene] = chooseScenes(words, { previousText: "", count: 1, roomId: id }).texts;
    // Nothing else may appear: a message that consists only of a suggested reply gets no general
    // reaction.
    expect(text).toBe(`${fill(words.answers?.[reply] ?? "")}\n\n${fill(scene ?? "")}`);
  }
});

test("repeated actions get different reactions", async () => {
  // Splits after the end of a sentence, with or without a closing quotation mark: '그가 웃는다. "왜요?"
  // 문이 닫힌다.' gives three sentences.
  const split = (text = "") => text.split(/(?<=[.!?]["”]?)\s+/);
  for (const { id, name } of stories) {
    const answers = await play(id, { messages: ["문을 연다", "주위를 둘러본다"], turns: 24 });
    const reactions = answers.map((answer) => split(getParagraphs([answer])[0]));
    // Compares each turn with the one before it, sentence by sentence. Turn 0 has none before it
    // and passes.
    const again = reactions.filter((lines, turn) =>
      lines.some((line) => reactions[turn - 1]?.includes(line)),
    );
    expect({ name, again }).toEqual({ name, again: [] });
  }
}, 120_000);

test("answers refer to the user's question, gift and name, and mention them again", async () => {
  const answers = await play("winter-duke", {
    messages: ['"저는 지우라고 해요."', "전하는 왜 석 달이나 주무세요?", "목도리를 건넨다", ""],
    turns: 12,
  });
  // The question about sleeping for three months must be answered with hibernation or a dream, not
  // with a general reaction.
  expect(answers[1]).toMatch(/겨울잠|꿈/);
  expect(answers[2]).toContain("목도리");
  expect(answers.slice(3).join()).toMatch(/목도리|지우/);
});

test("longer answers contain several scenes", async () => {
  const [short, long] = [
    await play("winter-duke", { turns: 6 }),
    await play("winter-duke", { turns: 6, scenes: 5 }),
  ];
  // Five times the scenes don't give five times the length, because the reaction still comes once
  // per answer.
  expect(long.join().length).toBeGreaterThan(short.join().length * 2.5);
  const paragraphs = getParagraphs(long);
  expect(new Set(paragraphs).size).toBe(paragraphs.length);
});

test("the scenes of `afterwards` follow the last act, then the hint to restart", async () => {
  for (const storyId of ["winter-duke", "dog-says-sorry"]) {
    const { words } = await loadStory(storyId);
    // One scene is told per turn, so this many turns use up the acts, and the next answer begins
    // `afterwards`.
    const scenes = words.acts.flat().length;
    const answers = await play(storyId, { turns: scenes + 6, messages: ['"이제 뭐 할까요?"'] });
    const after = answers.slice(scenes);
    // `text` is compared as written, which works as long as these scenes contain no placeholders.
    for (const [index, { text }] of words.afterwards.entries()) expect(after[index]).toContain(text);
    expect(after.map((answer) => answer.includes("새로 시작하기"))).toEqual([
      false,
      false,
      false,
      false,
      true,
      true,
    ]);
    // Once all of `afterwards` is told, the first scene comes again, still with the hint.
    expect(after[5]).toContain(words.afterwards[0]?.text);
  }
});

test("deaths, farewells and fights get serious reactions", async () => {
  for (const { id } of stories) {
    const { lead, words } = await loadStory(id);
    for (const message of ["우리 강아지가 죽었어", "마지막 인사를 하고 떠난다", "놈의 어깨를 칼로 벤다"]) {
      // With an empty history the turn is 0, where a reaction comes before the scenes, so the
      // first paragraph is the one to check.
      const [reaction = ""] = answerInStory({ words, lead, roomId: id, history: [], message }).split("\n\n");
      const jokes = Object.values(words.reactions).flat();
      // Only `isJoke` is compared; the id and the message are there to be shown in a failure.
      expect({ id, message, isJoke: jokes.includes(reaction) }).toMatchObject({ isJoke: false });
    }
  }
});

// Neighbours differ in one detail: "둘러 준다" gives something, "고쳐 준다" doesn't. "밖에 눈 온다" ends like
// an action but is a remark on the weather, and the question mark after "안녕" asks nothing.
test.each([
  ['"이름이 뭐예요?"', "ask"],
  ["비밀 하나만 알려줘", "ask"],
  ["안녕? 난 민준이야.", "say"],
  ['"싫어요."', "refuse"],
  ["수프를 건넨다", "give"],
  ["목도리를 둘러 준다", "give"],
  ["넥타이를 고쳐 준다", "act"],
  ["손을 잡는다", "touch"],
  ["키스한다", "touch"],
  ["그에게 입을 맞춘다", "touch"],
  ["볼에 뽀뽀한다", "touch"],
  ["칼을 휘둘러 벤다", "act"],
  ["목덜미를 잡고 밀친다", "act"],
  ["만두가 좋아요", "say"],
  ["창문을 연다", "act"],
  ["고개를 끄덕였다.", "act"],
  ['"그랬군요."', "say"],
  ["오늘 비 와서 춥다", "say"],
  ["밖에 눈 온다", "say"],
  ["배고프다", "say"],
])("%s has the intent %s", (message, move) => expect(findIntent(message)).toBe(move));
