/** @jest-environment node */
import { createSupportChats, type SupportMessage } from "./createSupportChats";

test("who has cried for help isn't told to wait for an answer to their question, until they ask one again", () => {
  const { answer } = createSupportChats();
  const messages: SupportMessage[] = [];
  for (const [text, expected] of [
    ["나 죽고 싶어요", /109/],
    ["네 혼자예요", /읽고 있어요/],
    ["아무한테도 말 못 했어요", /힘드셨겠어요/],
    ["얘기 들어줘서 고마워요", /언제든 다시/],
    ["환불은 언제 돼요?", /결제 내역/],
    ["약 다 먹었어요", /119/],
    ["그동안 고마웠어요", /119/],
  ] as const) {
    messages.push({ from: "member", text });
    messages.push({ from: "agent", text: answer(messages) });
    expect(messages.at(-1)?.text).toMatch(expected);
  }
});
