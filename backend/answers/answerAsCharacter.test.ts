/** @jest-environment node */
import { characters } from "../seed/characters";
import { loadVoice } from "../seed/characters/loadVoice";
import { answerAsCharacter } from "./answerAsCharacter";
import type { Message } from "./memory";
import { findMood } from "./moods";
import { minorRefusals } from "./sensitiveMessages";
import { findTopicAnswers } from "./topics";

/**
 * They reach different branches: a greeting, a name, sorrow, an empty turn, a gift, two story
 * requests ("옛날 얘기 해 줘", "응, 그래서?") and a good night. The later question about the coffee refers
 * back to the gift.
 */
const LINES = [
  "안녕!",
  "저는 지우라고 해요",
  "오늘 너무 힘들었어",
  "뭐 하고 있었어?",
  "",
  "ㅋㅋㅋㅋ",
  "심심해",
  "따뜻한 커피를 사왔어",
  "나 시험 합격했어!",
  "옛날 얘기 해 줘",
  "응, 그래서?",
  '"내일은 꼭 갈게."',
  "짜증 나",
  "보고 싶었어",
  "그 커피 맛있었어?",
  "잘 자",
];

/**
 * Plays one room. Each answer is written before its message enters the history, so `history` holds
 * earlier turns only, and the synchronous `map` keeps the turns in order.
 */
async function talk(characterId: string, lines: string[]) {
  const voice = await loadVoice(characterId);
  const history: Message[] = [];
  return lines.map((message) => {
    const text = answerAsCharacter({ voice, roomId: `${characterId} test`, history, message });
    // An empty line means that the character goes on alone, so there is no user message to store.
    if (message) history.push({ role: "user", content: message });
    history.push({ role: "assistant", content: text });
    return text;
  });
}

// Forty turns run through the 16 lines two and a half times, so each line comes at least twice and
// must get new text.
test("forty turns of each character repeat no text, not even of another character", async () => {
  const speakers = new Map<string, string>();
  for (const { id } of characters) {
    const answers = await talk(
      id,
      Array.from({ length: 40 }, (_, turn) => LINES[turn % LINES.length] ?? ""),
    );
    // An answer can consist of two texts with a blank line between them, so each is checked by
    // itself.
    const bubbles = answers.flatMap((text) => text.split("\n\n"));
    // `indexOf` finds the first occurrence, so the filter keeps only later copies. The id is there
    // to name the character in a failure.
    expect({ id, again: bubbles.filter((bubble, index) => bubbles.indexOf(bubble) < index) }).toEqual({
      id,
      again: [],
    });
    // Names alone may repeat.
    for (const bubble of bubbles.filter(({ length }) => length > 8)) {
      expect(bubble).not.toMatch(/[{}|]|undefined|당신/);
      expect({ bubble, by: speakers.get(bubble) }).toEqual({ bubble, by: undefined });
      // Set after the check, or the bubble would find itself. The map outlives the loop over
      // characters, which is how a text shared by two of them is noticed.
      speakers.set(bubble, id);
    }
  }
}, 120_000);

test.each(["cassian", "dubu", "dokgorin"])(
  "%s remembers the names of the user and the user's cat",
  async (id) => {
    const answers = await talk(id, [
      "안녕하세요, 저는 민호라고 해요.",
      "저희 집 고양이 이름은 콩이예요.",
      "제 이름 기억해요?",
      "제 고양이 이름이 뭐였죠?",
      "이름이 뭐예요?",
    ]);
    const [, cat, own, ofCat, theirs] = answers;
    expect(own).toContain("민호");
    expect(ofCat).toContain("콩이");
    // The message that tells the cat's name also contains "이름", but must not be taken for a
    // question about the character's own name.
    expect(cat).not.toBe(theirs);
  },
);

// The flag tells whether the character must say its own name. "{name}" stands for that name, so
// asking who 두부 is counts as asking 두부 itself, while "소라" is somebody else.
test.each([
  ["이름이 뭐예요?", true],
  ["성함이 어떻게 되세요?", true],
  ["이름 좀 알려 주세요", true],
  ["뭐라고 부르면 돼요?", true],
  ["만나서 반가워요 이름이 뭐예요?", true],
  ["너 진짜 이름이 뭐야?", true],
  ["이름은 뭐야", true],
  ["당신은 도대체 누구예요?", true],
  ["{name} 씨는 누구예요?", true],
  ["소라는 누구예요?", false],
  ["저 사람은 누구야?", false],
  ["소라 씨 이름이 뭐예요?", false],
  ["저 고양이 키워요. 이름은 콩이예요.", false],
  ["부모님 성함이 어떻게 되세요?", false],
])("%s asks for the character's own name: %s", async (message, isOwn) => {
  for (const [id, character] of [
    ["cassian", "카시안"],
    ["dubu", "두부"],
  ] as const) {
    const voice = await loadVoice(id);
    const asked = message.replace("{name}", character);
    const answer = answerAsCharacter({
      voice,
      roomId: "names",
      history: [],
      message: asked,
      characterName: character,
    });
    expect({ id, isOwn: answer.includes(character) }).toEqual({ id, isOwn });
  }
});

test.each([
  ["저녁 뭐 드셨어요?", "저녁 뭐 먹었어요?"],
  ["어디 사세요?", "어디 살아요?"],
  ["생일이 언제예요?", "몇 살이에요?"],
])("%s gets the same answers as %s", async (polite, familiar) => {
  const failed = [];
  for (const { id } of characters) {
    const { topics } = await loadVoice(id);
    const answers = findTopicAnswers(topics, familiar);
    // Checked in one direction: the polite form may find more answers than the familiar one, but
    // must not lack any of them.
    if (!answers.every((answer) => findTopicAnswers(topics, polite).includes(answer))) failed.push(id);
  }
  expect(failed).toEqual([]);
});

test("bad news about a pet gets no answer of the topic pets", async () => {
  for (const { id } of characters) {
    // "강아지 키워" serves as a probe that collects the pet topic's answers, which must then not follow
    // news of death or illness.
    const ofPets = findTopicAnswers((await loadVoice(id)).topics, "강아지 키워");
    const answers = await talk(id, ["우리 강아지가 죽었어", "우리 강아지가 아파"]);
    expect({ id, answers: ofPets.filter((line) => answers.includes(line)) }).toEqual({ id, answers: [] });
  }
});

// The affection pattern matches none of these, as in "손을 꼭 잡는다", where a particle and an adverb
// part the noun from the verb. The mood comes from the intent `touch` instead.
test.each(["손을 꼭 잡는다", "뒤에서 껴안는다", "이마에 입을 맞춘다"])(
  "%s has the mood affection",
  (message) => expect(findMood(message)).toBe("affection"),
);

test("answers take the user's name from the note and never quote it", async () => {
  const voice = await loadVoice("cassian");
  const history: Message[] = [];
  const answers = ["안녕하세요", "", "내 이름 기억해?", "", "", "심심해", "", "", ""].map((message) => {
    const note = "내 이름은 서연이야. 붉은 목도리를 선물했다.";
    // The note says 서연 and `userName` says 지우, so the answers show which of the two wins.
    const content = answerAsCharacter({ voice, roomId: "note", history, message, note, userName: "지우" });
    history.push(...(message ? [{ role: "user" as const, content: message }] : []), {
      role: "assistant",
      content,
    });
    return content;
  });
  expect(answers[2]).toContain("서연");
  expect(answers.join()).not.toMatch(/목도리|지우/);
});

test("a minor's advance is refused, then the conversation goes on", async () => {
  const [, advance, bored] = await talk("cassian", ["저 중2예요", "나랑 사귀자", "심심해"]);
  // The refusal must be the whole answer, with no other text added. The age was told one message
  // earlier, so it has to be found in the history.
  expect(minorRefusals.flatMap(([, lines]) => lines)).toContain(advance);
  expect(bored).not.toContain("좋은 어른");
});
