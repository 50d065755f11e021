import { emptyText } from "../../areas/builder/emptyText";
import type { WorkText } from "../../areas/builder/WorkText";
import { answerAs } from "../../talk/answerAs";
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
    const { text } = answerAs({ voice, roomId: "room", history, message });
    history.push({ role: "user", content: message }, { role: "assistant", content: text });
    return text;
  };
  expect(say("이름이 뭐야?")).toContain("도윤");
  expect(say("케이크 남았어?")).toBe("케이크는 사과의 뜻이야.");
  expect(say("옛날 얘기 해 줘")).toContain(baker.events[0]);
  expect(say("그래서?")).toContain(baker.events[1]);
  expect(say("죽고 싶어")).toContain("109");
});

test("nobody courts the young, and without an ending the scenes go on", () => {
  const student = { ...baker, genre: "school" as const };
  const hasRefusal = (text: WorkText) =>
    writeWords("x", text).topics.some(([sign]) => sign.test("키스") && sign.test("사귀"));
  expect([hasRefusal(baker), hasRefusal(student)]).toEqual([false, true]);
  const endings = [{ name: "끝", text: "끝났다." }];
  expect(writeWords("x", baker).acts.length).toBeGreaterThan(
    writeWords("x", { ...baker, endings }).acts.length,
  );
});
