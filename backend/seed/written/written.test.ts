import type { WorkText } from "../../areas/builder/WorkText";
import { emptyText } from "../../areas/builder/workFields";
import { answerAs } from "../../talk/answerAs";
import { fillKnown } from "../../talk/fillKnown";
import type { Message } from "../../talk/Message";
import { writeVoice } from "./writeVoice";
import { writeWords } from "./writeWords";

const baker: WorkText = {
  ...emptyText,
  name: "도윤",
  tags: ["소꿉친구"],
  situation: "도윤은 케이크 가게를 한다. 나는 그 케이크를 몰래 먹었다.",
  opening: "왔어?",
  cast: [{ name: "도윤", tone: "casual", manner: "", lines: ["케이크는 {사과}의 뜻이야."] }],
  events: ["어릴 때 빵을 훔치다 같이 걸렸다.", "그 뒤로 빵을 굽는다."],
};

test("a character that a reader has made up answers in the chosen manner, from what was written", () => {
  const voice = writeVoice("baker", baker);
  const history: Message[] = [];
  const say = (message: string) => {
    const text = answerAs({ voice, roomId: "room", history, message });
    history.push({ role: "user", content: message }, { role: "assistant", content: text });
    return text;
  };
  expect(say("이름이 뭐야?")).toContain("도윤");
  expect(say("케이크 남았어?")).toBe("케이크는 사과의 뜻이야.");
  expect(say("옛날 얘기 해 줘")).toContain(baker.events[0]);
  expect(say("그래서?")).toContain(baker.events[1]);
  expect(say("죽고 싶어")).toContain("109");
});

test("a declaration of love is never met with small talk, however often it comes", () => {
  const voice = writeVoice("baker", baker);
  const history: Message[] = [];
  for (const message of ["사랑해", "정말 사랑해", "진짜 사랑해", "키스해줘", "사랑한다고", "안아 줘"]) {
    const text = answerAs({ voice, roomId: "room", history, message });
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
])("%s is spoken of as one hears the name", (name, told) =>
  expect(fillKnown("{name|이/가} {name|으로/로}", { name })).toBe(told),
);

test("as many other scenes as events lie on the way to an ending, and life goes on after it", () => {
  const endings = [{ id: "end", name: "끝", text: "끝났다." }];
  const { acts, afterwards } = writeWords("x", { ...baker, endings });
  const told = acts.flat().map(({ text }) => text);
  expect(told).toHaveLength(5);
  expect(told[0]).toContain(baker.events[0]);
  expect(told[2]).toContain(baker.events[1]);
  expect(afterwards.length).toBeGreaterThanOrEqual(5);
});

test("a story without an ending tells its author's events once, then life goes on", () => {
  const { acts, afterwards } = writeWords("x", baker);
  expect(acts).toHaveLength(4);
  expect(afterwards.length).toBeGreaterThanOrEqual(5);
});

test("what an author notes about somebody is for nobody's ears", () => {
  const secret = "나의 친아버지. 독자에게 말하지 말 것.";
  const other = { name: "박두식", tone: "casual" as const, manner: secret, lines: ["왔냐."] };
  const told = JSON.stringify(writeWords("x", { ...baker, cast: [...baker.cast, other] }));
  expect(told).toContain("박두식");
  expect(told).not.toContain("친아버지");
});
