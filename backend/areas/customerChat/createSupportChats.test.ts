/** @jest-environment node */
import { createSupportChats, type SupportMessage } from "./createSupportChats";

// The rows form one conversation, so their order matters: after the first cry for help, later
// answers must still carry a helpline.
test("who has cried for help has it first, and beside the answers to what they ask of the service", () => {
  const { answer } = createSupportChats();
  const messages: SupportMessage[] = [];
  for (const [text, ...expected] of [
    ["나 죽고 싶어요", /109/],
    ["네 혼자예요", /109/],
    ["어디 전화해요?", /109/],
    ["얘기 들어줘서 고마워요", /109/],
    ["결제 취소는 어떻게 해요", /결제 내역/, /109/],
    ["탈퇴는 어떻게 해요", /담당자/, /109/],
    ["아빠가 욕하고 때려요", /112/],
    ["신고는 어떻게 해요?", /112/],
    ["약 다 먹었어요", /119/],
    ["그동안 고마웠어요", /119/],
    ["환불은 언제 돼요?", /결제 내역/, /119/],
    ["주문번호 1191122요", /담당자/, /119/],
    ["GPA.3391-1192-1120", /담당자/, /119/],
  ] as const) {
    messages.push({ from: "member", text });
    const told = answer(messages);
    // No reply may repeat an earlier message word for word. It is checked before the reply joins
    // the list, where it would find itself.
    expect(messages.map((message) => message.text)).not.toContain(told);
    messages.push({ from: "agent", text: told });
    for (const sign of expected) expect(told).toMatch(sign);
  }
});
