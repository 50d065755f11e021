/*
 * Runs a small customer chat with canned answers, kept in memory. Booting gives a session that
 * leads to the member's chat, and the other routes, except for the messenger page, find the chat
 * through the x-session header. A message is stored, then answered after a short pause by matching
 * its text, with signs of a crisis checked before anything else.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import { isCrisis } from "../answers/sensitiveMessages";
import type { Area } from "../core/createService";
import { badRequest, unauthorized } from "../core/HttpError";
import { sendPage } from "./webPages";

export type SupportMessage = { from: "agent" | "member"; text: string };
type SupportChat = { profile: Record<string, unknown>; messages: SupportMessage[] };

const CRISIS_TEXT =
  "지금 혼자 계세요? 저희보다 먼저 도와드릴 분들이 있어요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 가까운 분께도 와 달라고 해 주세요.";

/**
 * The first match wins, so the order matters: "코인 환불" gets the payment answer, not the one about
 * coins. The patterns must stay without the g flag, which would make test remember its position
 * between messages.
 */
const ANSWERS: [RegExp, string][] = [
  [/환불|결제|취소/, "결제 내역을 확인해 볼게요. 주문 번호가 있으면 함께 알려 주세요."],
  [/페빗|코인/, "페빗가 언제 줄거나 늘었는지 알려 주시면 이용내역과 맞춰 볼게요."],
  [/인증|성인/, "인증 상태를 살펴볼게요. MY > 개인 맞춤 설정에서 다시 인증해 보셨나요?"],
  [/신고|욕|괴롭/, "불편을 겪으셨군요. 해당 작품이나 댓글의 이름을 알려 주시면 바로 확인할게요."],
];

/** Customer chats with the users' profiles. */
export function createSupportChats() {
  const chats = new Map<string, SupportChat>();
  const sessions = new Map<string, string>();
  return {
    // A member who boots again gets a new session for the same chat, without a second greeting.
    // Earlier sessions stay valid, as nothing removes them.
    boot(memberId: string): string {
      if (!chats.has(memberId)) {
        const hello = "안녕하세요, 타비오 고객센터예요. 무엇을 도와드릴까요?";
        chats.set(memberId, { profile: {}, messages: [{ from: "agent", text: hello }] });
      }
      const session = randomUUID();
      sessions.set(session, memberId);
      return session;
    },
    find: (session: string) => chats.get(sessions.get(session) ?? ""),
    answer: (text: string) =>
      isCrisis(text)
        ? CRISIS_TEXT
        : (ANSWERS.find(([texts]) => texts.test(text))?.[1] ??
          "말씀해 주셔서 고마워요. 담당자가 확인하고 30분 안에 답해 드릴게요."),
  };
}

const WRITING_MS = 1200;

type Request = { Headers: { "x-session"?: string }; Body: Record<string, unknown> };

export const customerChatRoutes: Area = ({ app, world: { supportChats } }) => {
  const at = (path: string) => `/services/customer-chat/${path}`;
  const find = (session = "") => {
    const chat = supportChats.find(session);
    if (!chat) throw unauthorized();
    return chat;
  };

  app.post<Request>(at("boot"), ({ body: { memberId, pluginKey } }) => {
    if (!memberId || !pluginKey) throw badRequest("A member and a plugin key are needed");
    return { session: supportChats.boot(String(memberId)) };
  });
  app.put<Request>(at("user"), ({ headers, body }) => {
    // Replaces the whole profile, so fields that are left out of the body are lost.
    find(headers["x-session"]).profile = body;
    return {};
  });
  app.get(at("messenger"), (_request, reply) => sendPage(reply, "services", "messenger"));
  app.get<Request>(at("messages"), ({ headers }) => find(headers["x-session"]).messages);
  app.post<Request>(at("messages"), async ({ headers, body }) => {
    const { messages } = find(headers["x-session"]);
    const text = String(body.text ?? "").trim();
    if (!text) throw badRequest("There is nothing to send");
    // Stored before the pause, so a reader sees the message while the answer is pending. Two
    // messages sent quickly can therefore stand together, with both answers after them.
    messages.push({ from: "member", text });
    await wait(WRITING_MS);
    const answer = { from: "agent" as const, text: supportChats.answer(text) };
    messages.push(answer);
    return answer;
  });
};
