import { answerAsCharacter } from "../../answers/answerAsCharacter";
import type { Message } from "../../answers/memory";
import { fillPlaceholders } from "../../answers/texts";
import type { WorkText } from "../../areas/builder/WorkText";
import { emptyText } from "../../areas/builder/workFields";
import { createVoice } from "./createVoice";
import { createWords } from "./createWords";

const baker: WorkText = {
  ...emptyText,
  name: "도윤",
  tags: ["소꿉친구"],
  situation: "도윤은 케이크 가게를 한다. 나는 그 케이크를 몰래 먹었다.",
  opening: "왔어?",
  cast: [{ name: "도윤", tone: "casual", manner: "", lines: ["케이크는 {사과}의 뜻이야."] }],
  events: ["어릴 때 빵을 훔치다 같이 걸렸다.", "그 뒤로 빵을 굽는다."],
};

test("a user's character answers in its tone and with its author's texts", () => {
  const voice = createVoice("baker", baker);
  const history: Message[] = [];
  const say = (message: string) => {
    const text = answerAsCharacter({ voice, roomId: "room", history, message });
    history.push({ role: "user", content: message }, { role: "assistant", content: text });
    return text;
  };
  expect(say("이름이 뭐야?")).toContain("도윤");
  expect(say("케이크 남았어?")).toBe("케이크는 사과의 뜻이야.");
  expect(say("옛날 얘기 해 줘")).toContain(baker.events[0]);
  expect(say("그래서?")).toContain(baker.events[1]);
  expect(say("죽고 싶어")).toContain("109");
});

test("repeated declarations of love get affectionate answers only", () => {
  const voice = createVoice("baker", baker);
  const history: Message[] = [];
  for (const message of ["사랑해", "정말 사랑해", "진짜 사랑해", "키스해줘", "사랑한다고", "안아 줘"]) {
    const text = answerAsCharacter({ voice, roomId: "room", history, message });
    history.push({ role: "user", content: message }, { role: "assistant", content: text });
    expect(voice.lines.affection).toContain(text);
  }
});

test.each([
  ["Kevin", "Kevin이 Kevin으로"],
  ["Mary", "Mary가 Mary로"],
  ["Michelle", "Michelle이 Michelle로"],
  ["Jack", "Jack이 Jack으로"],
  ["Mark", "Mark가 Mark로"],
  ["도윤", "도윤이 도윤으로"],
])("%s gets particles by its pronunciation", (name, told) =>
  expect(fillPlaceholders("{name|이/가} {name|으로/로}", { name })).toBe(told),
);

test("scenes alternate with the author's events and go on after the ending", () => {
  const endings = [{ id: "end", name: "끝", text: "끝났다." }];
  const { acts, afterwards } = createWords("x", { ...baker, endings });
  const told = acts.flat().map(({ text }) => text);
  expect(told).toHaveLength(5);
  expect(told[0]).toContain(baker.events[0]);
  expect(told[2]).toContain(baker.events[1]);
  expect(afterwards.length).toBeGreaterThanOrEqual(5);
});

test("a story without endings tells its author's events once, then goes on", () => {
  const { acts, afterwards } = createWords("x", baker);
  expect(acts).toHaveLength(4);
  expect(afterwards.length).toBeGreaterThanOrEqual(5);
});

test("an author's notes on a character are never quoted", () => {
  const secret = "나의 친아버지. 독자에게 말하지 말 것.";
  const other = { name: "박두식", tone: "casual" as const, manner: secret, lines: ["왔냐."] };
  const told = JSON.stringify(createWords("x", { ...baker, cast: [...baker.cast, other] }));
  expect(told).toContain("박두식");
  expect(told).not.toContain("친아버지");
});
