/*
 * Serves the customer chat over HTTP: boot hands out a session, and later calls name it in the
 * x-session header to reach the profile and messages. Only boot and the messenger page work
 * without a session.
 */
import { setTimeout as wait } from "node:timers/promises";
import type { Area } from "../../core/createService";
import { badRequest, unauthorized } from "../../core/HttpError";
import { sendPage } from "../webPages/sendPage";

const WRITING_MS = 1200;

type Request = { Headers: { "x-session"?: string }; Body: Record<string, unknown> };

export const customerChatRoutes: Area = ({ app, world: { supportChats } }) => {
  const at = (path: string) => `/services/customer-chat/${path}`;
  // A missing header and an unknown session both end in 401.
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
    find(headers["x-session"]).profile = body;
    return {};
  });
  app.get(at("messenger"), (_request, reply) => sendPage(reply, "services", "messenger"));
  app.get<Request>(at("messages"), ({ headers }) => find(headers["x-session"]).messages);
  app.post<Request>(at("messages"), async ({ headers, body }) => {
    const { messages } = find(headers["x-session"]);
    // A missing text or one of spaces only becomes empty and is refused before anything is stored.
    const text = String(body.text ?? "").trim();
    if (!text) throw badRequest("There is nothing to send");
    // Pushing to the chat's own array is what saves the message; a copy would lose it.
    messages.push({ from: "member", text });
    await wait(WRITING_MS);
    const answer = { from: "agent" as const, text: supportChats.answer(text) };
    messages.push(answer);
    return answer;
  });
};
